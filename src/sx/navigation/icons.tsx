/** The package's icons. Each stands in a block whose id is its name: the style blocks find the drawings by it. */
import type { CSSProperties, ReactNode, SVGAttributes } from 'react';
import classic from '../../core_styles/icons/classic.svg';
import {
  Chest,
  Cross,
  CrossDisc,
  Face,
  GrowingWindow,
  Lifebuoy,
  Rocket,
  Temple,
} from '../../core_styles/icons/glyphs';
import hexlark from '../../core_styles/icons/hexlark.svg';
import { iconStyle } from './style';

type StyledProps = { extraStyles?: CSSProperties };
type FrameProps = StyledProps & { id: string; children: ReactNode };

function Icon({ id, extraStyles, children }: FrameProps) {
  const own = iconStyle.useScoped();
  return (
    <div {...own} id={id} style={extraStyles}>
      {children}
    </div>
  );
}

type SignProps = { viewBox: string; scale: number; className: string; fill?: string; children: ReactNode };
const Sign = ({ viewBox, scale, className, fill = 'white', children }: SignProps) => (
  <svg aria-hidden="true" viewBox={viewBox} className={className} fill={fill} color={fill}>
    <g transform={`scale(${scale})`}>{children}</g>
  </svg>
);

export const ExitIcon = ({ extraStyles }: StyledProps) => (
  <Icon id="ExitIcon" extraStyles={extraStyles}>
    <Sign viewBox="0 0 500.5 500.5" scale={5.005} className="Exit-icon" fill="currentColor">
      <CrossDisc />
    </Sign>
  </Icon>
);
export const CloseIcon = ({ extraStyles }: StyledProps) => (
  <Icon id="CloseIcon" extraStyles={extraStyles}>
    <Sign viewBox="0 0 200 200" scale={2} className="Close-icon" fill="currentColor">
      <Cross />
    </Sign>
  </Icon>
);
export const MissionsIcon = () => (
  <Icon id="MissionsIcon">
    <Sign viewBox="0 0 500.19 499.82" scale={5} className="Navigation-icon">
      <Rocket />
    </Sign>
  </Icon>
);
export const CollectionsIcon = () => (
  <Icon id="CollectionsIcon">
    <Sign viewBox="0 0 404 399" scale={4} className="Navigation-icon">
      <Chest />
    </Sign>
  </Icon>
);
export const WordTempleIcon = () => (
  <Icon id="WordTempleIcon">
    <Sign viewBox="0 0 100 100" scale={1} className="Navigation-icon">
      <Temple />
    </Sign>
  </Icon>
);
export const MyAvatarIcon = () => (
  <Icon id="MyAvatarIcon">
    <Sign viewBox="-20 0 147.5 107" scale={1.07} className="Navigation-icon">
      <Face />
    </Sign>
  </Icon>
);
export const HelpIcon = () => (
  <Icon id="HelpIcon">
    <Sign viewBox="0 0 500 500" scale={5} className="Navigation-icon">
      <Lifebuoy />
    </Sign>
  </Icon>
);
export const QvClassicAvatarIcon = () => (
  <Icon id="QvClassicAvatarIcon">
    <img src={classic} alt="" height={34} />
  </Icon>
);
export const HxIcon = () => (
  <Icon id="HxIcon">
    <img src={hexlark} alt="" />
  </Icon>
);

export const ResizeIcon = ({ svgStyles }: { svgStyles?: SVGAttributes<SVGSVGElement> }) => (
  <div id="ResizeIcon">
    <svg aria-hidden="true" {...svgStyles} viewBox="0 0 500 398.9">
      <g transform="scale(5)">
        <GrowingWindow />
      </g>
    </svg>
  </div>
);
