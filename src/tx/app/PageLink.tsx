import type { ComponentProps } from 'react';
import { dictToQueryString, Link, useLocation } from '../../app/router';
import { chosenClass, pageToUrl, type QueryState, type TeacherPage } from './teacherPage';

type Props = Omit<ComponentProps<typeof Link>, 'to'> & { page: TeacherPage; query?: QueryState };

/** A link within the area. The chosen class goes along. */
export function PageLink({ page, query, ...rest }: Props) {
  const { query: state } = useLocation();
  return <Link {...rest} to={pageToUrl(page) + dictToQueryString({ ...chosenClass(state), ...query })} />;
}
