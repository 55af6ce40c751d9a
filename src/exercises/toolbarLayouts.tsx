/** The page with a toolbar round players that are no engine views. */
import type { ComponentProps } from 'react';
import { ToolbarLayout, type ToolbarProps } from '../app/page_frame';

type PageProps = Omit<ComponentProps<typeof ToolbarLayout>, 'toolbar'>;
type Props = Omit<ToolbarProps, 'className'> & PageProps;

function PlayerPage({ icon, title, exitTo, coverContent = true, ...page }: Props) {
  return <ToolbarLayout toolbar={{ icon, title, exitTo, coverContent, className: 'activity' }} {...page} />;
}

export const ActivityToolbarLayout = (props: Omit<Props, 'onLoad'>) => <PlayerPage {...props} />;
export const ExerciseToolbarLayout = (props: Omit<Props, 'pageStyles'>) => <PlayerPage {...props} />;
