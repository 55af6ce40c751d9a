import type { ComponentType, ReactNode } from 'react';
import { lazyComponent } from '../../app/lazyComponent';
import { LoadingIndicator } from '../widgets';
import { NotBuilt } from './NotBuilt';
import type { TeacherPageProps } from './pageProps';

type PageModule = { default: ComponentType<never> };

/**
 * The page `Leaderboard` is the default export of `LeaderboardPage.tsx`, in any folder of tx/ or my_words/, with the
 * props that `TeacherPageProps` gives it. A page without a file is not built yet, and says so.
 */
const files = import.meta.glob<PageModule>('/src/{tx,my_words}/**/*Page.tsx');

export function lazyPage<Name extends keyof TeacherPageProps>(
  name: Name,
): (props: TeacherPageProps[Name]) => ReactNode {
  const path = Object.keys(files).find((file) => file.endsWith(`/${name}Page.tsx`));
  const load = path && files[path];
  if (!load) return NotBuilt;
  return lazyComponent(
    load as () => Promise<{ default: ComponentType<TeacherPageProps[Name]> }>,
    <LoadingIndicator height={400} />,
  );
}
