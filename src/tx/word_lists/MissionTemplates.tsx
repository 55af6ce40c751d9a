import Button from '@mui/material/Button';
import { useAnswer } from '../../app/graphql';
import { LocaleContext } from '../../app/locale';
import { css } from '../../core_styles/style';
import { visitPreview } from '../assignments/preview';
import { TeacherMissionCard } from '../assignments/TeacherMissionCard';
import { type ClassicLocale, convertMissionTemplate } from '../report_model';
import { colours, textButton } from '../theme';
import { LoadingIndicator } from '../widgets';
import { customWordsMissionTemplates } from './documents';

/** Framed like the list above them. */
const frame = css({
  marginTop: 16,
  overflow: 'hidden',
  border: `1px solid ${colours.borderBlue}`,
  borderRadius: '0.86rem',
  '& section > div': { padding: '16px 24px' },
  '& section > ul': { margin: 0 },
});

const previewLocales: string[] = ['en_AU', 'en_GB', 'en_US'] satisfies ClassicLocale[];

type Props = {
  wordListId: string;
  /** Only what is saved can be given to students, or tried out. */
  canAssign: boolean;
  onAssign: (templateId: string) => void;
};

/** The sequences of activities with which a list becomes a mission. */
export function MissionTemplates({ wordListId, canAssign, onAssign }: Props) {
  const { data, error, again } = useAnswer(customWordsMissionTemplates, {}, { isWhole: true });
  const { localeString } = LocaleContext.use();
  const locale = previewLocales.includes(localeString) ? (localeString as ClassicLocale) : 'en_GB';
  if (error && !data)
    return (
      <p role="alert">
        The templates could not be loaded.{' '}
        <button type="button" className={textButton} onClick={again}>
          Try again
        </button>
      </p>
    );
  if (!data) return <LoadingIndicator height={600} />;
  return data.customWordsMissionTemplates.map((template) => (
    <div key={template.id} className={frame}>
      <TeacherMissionCard
        mission={convertMissionTemplate(template, wordListId)}
        previewLink={canAssign ? (activity) => visitPreview(activity, locale) : undefined}
      >
        <Button
          variant="contained"
          disabled={!canAssign}
          aria-label={`Assign ${template.name}`}
          onClick={() => onAssign(template.id)}
        >
          Assign
        </Button>
      </TeacherMissionCard>
    </div>
  ));
}
