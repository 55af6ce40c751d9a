/** The icons of the student frame's controls. The class belongs to the outermost element and gives the size. */
import type { ReactNode } from 'react';
import { Cross, Drawing, MenuBars, OpenBook, StorageBox } from './glyphs';
import lock from './lock.svg';

type Props = { className: string };
const picture = (className: string, src: string) => <img className={className} src={src} alt="" />;

export const LockIcon = ({ className }: Props) => picture(className, lock);
export const LockSmallIcon = LockIcon;
export const CloseIcon = ({ className }: Props): ReactNode => (
  <Drawing className={className} viewBox="0 0 200 200" scale={2} fill="currentColor">
    <Cross />
  </Drawing>
);
export const MenuOpenIcon = ({ className }: Props): ReactNode => (
  <Drawing className={className} viewBox="0 0 100 100" scale={1}>
    <MenuBars />
  </Drawing>
);
export const PrimaryCollectionsIcon = ({ className }: Props): ReactNode => (
  <Drawing className={className} viewBox="0 0 100 100" scale={1} fill="currentColor">
    <StorageBox />
  </Drawing>
);
export const Library = ({ className }: Props): ReactNode => (
  <Drawing className={className} viewBox="0 0 100 100" scale={1} fill="currentColor">
    <OpenBook />
  </Drawing>
);
export const NoIcon = (_: Props): ReactNode => null;
