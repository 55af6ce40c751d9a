/** A centred column whose width steps with the window's. */
import type { ReactNode } from 'react';
import { LargeScreen, MediumScreen, SmallScreen, TinyScreen } from '../../core_styles/breakpoints';
import { css, cx } from '../../core_styles/style';

type Props = { children: ReactNode };
const column = (width: number) => css({ position: 'relative', clear: 'both', margin: '0 auto', width });
const tiny = column(700);
const tablet = column(994);
const desktop = column(1164);

const Column = ({ width, children }: Props & { width: string }) => (
  <div className={cx('Responsive', width)}>{children}</div>
);
export const TinyContainer = ({ children }: Props) => <Column width={tiny}>{children}</Column>;
export const TabletContainer = ({ children }: Props) => <Column width={tablet}>{children}</Column>;
export const MediumDesktopContainer = ({ children }: Props) => <Column width={desktop}>{children}</Column>;
export const LargeDesktopContainer = ({ children }: Props) => <Column width={desktop}>{children}</Column>;

export const ResponsiveWidthContainer = ({ children }: Props) => (
  <div>
    <LargeScreen>
      <LargeDesktopContainer>{children}</LargeDesktopContainer>
    </LargeScreen>
    <MediumScreen>
      <MediumDesktopContainer>{children}</MediumDesktopContainer>
    </MediumScreen>
    <SmallScreen>
      <TabletContainer>{children}</TabletContainer>
    </SmallScreen>
    <TinyScreen>
      <TinyContainer>{children}</TinyContainer>
    </TinyScreen>
  </div>
);
export default ResponsiveWidthContainer;
