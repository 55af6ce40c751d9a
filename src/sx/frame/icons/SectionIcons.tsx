/** The signs of the menus and the Modern bar. The class belongs to the outermost element. */
import type { ReactNode } from 'react';
import classic from '../../../core_styles/icons/classic.svg';
import {
  Cross,
  Door,
  Drawing,
  Face,
  Joystick,
  line,
  OpenBook,
  Rocket,
  StorageBox,
  Temple,
} from '../../../core_styles/icons/glyphs';
import hexlark from '../../../core_styles/icons/hexlark.svg';

type Props = { className: string };

const Sign = ({ className, children }: Props & { children: ReactNode }) => (
  <Drawing className={className} viewBox="0 0 120 120" scale={1.2}>
    {children}
  </Drawing>
);

export const Missions = ({ className }: Props) => (
  <Sign className={className}>
    <Rocket />
  </Sign>
);
export const Collections = ({ className }: Props) => (
  <Sign className={className}>
    <g id="Collections">
      <StorageBox />
    </g>
  </Sign>
);
export const WordTemple = ({ className }: Props) => (
  <Sign className={className}>
    <Temple />
  </Sign>
);
export const Avatar = ({ className }: Props) => (
  <Sign className={className}>
    <Face />
  </Sign>
);
export const Library = ({ className }: Props) => (
  <Sign className={className}>
    <OpenBook />
  </Sign>
);
export const Arcade = ({ className }: Props) => (
  <Sign className={className}>
    <Joystick />
  </Sign>
);
/** A list on a sheet of paper. */
export const MyWordsIcon = ({ className }: Props) => (
  <Drawing className={className} viewBox="0 0 100 100" scale={1}>
    {line('M24 8H76Q84 8 84 16V84Q84 92 76 92H24Q16 92 16 84V16Q16 8 24 8Z', 8)}
    {line('M34 32H66M34 50H66M34 68H52', 8)}
  </Drawing>
);
export const CloseIcon = ({ className }: Props) => (
  <div className={className}>
    <Drawing viewBox="0 0 200 200" scale={2} fill="currentColor">
      <Cross />
    </Drawing>
  </div>
);
export const LogoutIcon = ({ className }: Props) => (
  <Drawing className={className} viewBox="0 0 512 512" scale={5.12} fill="currentColor">
    <Door />
  </Drawing>
);
export const ClassicIcon = ({ className }: Props) => <img className={className} src={classic} alt="" />;
export const HexlarkIcon = ({ className }: Props) => <img className={className} src={hexlark} alt="" />;
