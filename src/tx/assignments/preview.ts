import type { ClassicLocale, TeacherActivity } from '../report_model';

const accents: Record<ClassicLocale, string> = { en_AU: 'Australian', en_GB: 'British', en_US: 'American' };

type Previewed = Pick<TeacherActivity, 'contentId' | 'contentVersion' | 'contentKind' | 'kind' | 'name'>;

/** The page where a teacher plays an activity without being marked; undefined for one that has no content yet. */
export function visitPreview(activity: Previewed, locale: ClassicLocale) {
  const { contentId, contentVersion, contentKind, kind, name } = activity;
  if (contentKind === 'not_set') return undefined;
  const path = [locale, accents[locale], contentId, contentVersion, contentKind, kind];
  return `/sx/${path.map(encodeURIComponent).join('/')}?title=${encodeURIComponent(name)}`;
}
