/** The icons of navigation and toolbars. Each stands in a block whose id is its name: the style blocks find the drawings by it. */
import type { CSSProperties, ReactNode, SVGAttributes } from 'react';
import { block } from '../style';
import classic from './classic.svg';
import { Chest, Cross, CrossDisc, Drawing, Face, GrowingWindow, Lifebuoy, Rocket, Temple } from './glyphs';
import hexlark from './hexlark.svg';

export const iconStyle = block(
  'icon',
  (own) => `
  div${own} { display: inline-block; vertical-align: top; width: 15px; height: 15px; margin-right: 10px; }
  #MissionsIcon svg { position: relative; top: -9px; width: 23px; height: 38px; }
  #CollectionsIcon { margin-right: 18px; }
  #CollectionsIcon svg { position: relative; top: -3px; left: 4px; width: 26px; height: 21.66px; }
  #WordTempleIcon { margin-right: 17px; }
  #WordTempleIcon svg { position: relative; top: -1px; width: 22px; height: 22px; margin-right: -15px; }
  #MyAvatarIcon { margin-right: 19px; }
  #MyAvatarIcon svg { position: relative; top: -3px; width: 26px; height: 24px; margin-right: -19px; }`,
);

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

export const ExitIcon = ({ extraStyles }: StyledProps) => (
  <Icon id="ExitIcon" extraStyles={extraStyles}>
    <Drawing viewBox="0 0 500.5 500.5" scale={5.005} className="Exit-icon" fill="currentColor">
      <CrossDisc />
    </Drawing>
  </Icon>
);
export const CloseIcon = ({ extraStyles }: StyledProps) => (
  <Icon id="CloseIcon" extraStyles={extraStyles}>
    <Drawing viewBox="0 0 200 200" scale={2} className="Close-icon" fill="currentColor">
      <Cross />
    </Drawing>
  </Icon>
);
export const MissionsIcon = () => (
  <Icon id="MissionsIcon">
    <Drawing viewBox="0 0 500.19 499.82" scale={5} className="Navigation-icon" fill="white">
      <Rocket />
    </Drawing>
  </Icon>
);
export const CollectionsIcon = () => (
  <Icon id="CollectionsIcon">
    <Drawing viewBox="0 0 404 399" scale={4} className="Navigation-icon" fill="white">
      <Chest />
    </Drawing>
  </Icon>
);
export const WordTempleIcon = () => (
  <Icon id="WordTempleIcon">
    <Drawing viewBox="0 0 100 100" scale={1} className="Navigation-icon" fill="white">
      <Temple />
    </Drawing>
  </Icon>
);
export const MyAvatarIcon = () => (
  <Icon id="MyAvatarIcon">
    <Drawing viewBox="-20 0 147.5 107" scale={1.07} className="Navigation-icon" fill="white">
      <Face />
    </Drawing>
  </Icon>
);
export const HelpIcon = () => (
  <Icon id="HelpIcon">
    <Drawing viewBox="0 0 500 500" scale={5} className="Navigation-icon" fill="white">
      <Lifebuoy />
    </Drawing>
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
