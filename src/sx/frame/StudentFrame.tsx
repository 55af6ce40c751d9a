import type { ReactNode } from 'react';
import { FeatureFlags } from '../../app/features';
import { openClassic, openHexlark, signOut, UserContext } from '../../app/session';
import { resize } from '../../core_styles/ratioStyles';
import { Experience, Menu, NavBar, useMenu, useNavBar, useStudentExperience } from '../app/ExperienceContext';
import { Background, Layout, pageToUrl } from '../app/page';
import { type Place, useAreas } from './areas';
import { BackgroundComponent } from './BackgroundComponent';
import { BubbleNavBar } from './BubbleNavBar';
import { InitialsMenu, JourneyInitialsMenu, type MenuProps, RatioInitialsMenu } from './InitialsMenu';
import { ModernNavBar } from './ModernNavBar';
import backgroundSrc from './pictures/background.svg';
import { SlimNavBar } from './SlimNavBar';

/** What the frame round every student's page is given. */
export type FrameProps = Place & {
  layout: Layout;
  background: Background;
  children: ReactNode;
};

/** " ann" gives "A.", an empty name nothing. */
export function getInitial(name: string) {
  const [first] = name.trim().toUpperCase();
  return first ? `${first}.` : '';
}

function StudentMenu({ onClickMyWords }: Pick<MenuProps, 'onClickMyWords'>) {
  const hasFlag = FeatureFlags.use();
  const { name, givenName, familyName } = UserContext.use();
  const menu = useMenu();
  const props: MenuProps = {
    collectionNotificationCount: 0,
    userName: name,
    userInitials: getInitial(givenName) + getInitial(familyName),
    onClickMyWords,
    showClassicLink: !hasFlag('StudentIsNextOnly'),
    onClickQvClassic: openClassic,
    showHexlarkLink: hasFlag('StudentCanAccessHX'),
    onClickHexlark: openHexlark,
    onClickLogout: signOut,
  };
  if (menu === Menu.Menuless) return null;
  if (menu === Menu.JourneyInitials) return <JourneyInitialsMenu {...props} />;
  return hasFlag('RatioUI') ? <RatioInitialsMenu {...props} /> : <InitialsMenu {...props} />;
}

function StudentNavBar(place: Place) {
  const hasFlag = FeatureFlags.use();
  const navBar = useNavBar();
  const areas = useAreas(place);
  const menu = (
    <StudentMenu
      key={pageToUrl(place.page)} // the browser's way back closes it, too
      onClickMyWords={() => place.redirect({ name: 'MyWordsLists' })}
    />
  );
  if (navBar === NavBar.Barless) return menu;
  if (navBar === NavBar.Bubble) return <BubbleNavBar areas={areas} menu={menu} />;
  return hasFlag('RatioUI') ? (
    <SlimNavBar areas={areas} menu={menu} />
  ) : (
    <ModernNavBar areas={areas} menu={menu} />
  );
}

const topMargins = { 100: resize({ paddingTop: 100 }), 150: resize({ paddingTop: 150 }) };
const TopMarginContainer = ({ topMargin, children }: { topMargin: 100 | 150; children: ReactNode }) => (
  <div className={topMargins[topMargin]}>{children}</div>
);

/** Stacks bar, background and page as the page's layout asks. */
export function StudentFrame({ children, ...props }: FrameProps) {
  const isJourney = useStudentExperience() === Experience.Journey;
  const hasSlimBar = FeatureFlags.use()('RatioUI');
  const bar = <StudentNavBar {...props} />;
  const background =
    props.background === Background.MainBackground ? { image: backgroundSrc } : { colour: '000' };
  const dark = <BackgroundComponent {...{ background, children }} dark />;

  if (props.layout === Layout.DarkBackground) return dark;
  if (props.layout === Layout.AuthWithMenu && isJourney)
    return (
      <BackgroundComponent background={background} dark={false}>
        {bar}
        {children}
      </BackgroundComponent>
    );
  if (props.layout === Layout.AuthWithMenu)
    return (
      <>
        {bar}
        {dark}
      </>
    );
  const isPlain = isJourney && props.layout === Layout.AuthWithTitleBar;
  const topMargin = props.layout === Layout.AuthWithTitleBar && hasSlimBar ? 100 : 150;
  return (
    <>
      {bar}
      <BackgroundComponent background={background} dark={false}>
        {isPlain ? children : <TopMarginContainer topMargin={topMargin}>{children}</TopMarginContainer>}
      </BackgroundComponent>
    </>
  );
}
