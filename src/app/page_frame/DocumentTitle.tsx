import type { ReactNode } from 'react';

/** The browser's title while it is mounted. It stands before the children: the innermost title is in force. */
export const DocumentTitle = ({ title, children }: { title: string; children?: ReactNode }) => (
  <>
    <title>{title}</title>
    {children}
  </>
);
