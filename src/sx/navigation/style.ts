/**
 * The style blocks of this package. A selector with `${own}` reaches only elements that the mounting component
 * makes itself; one without reaches what others put inside, too. 1rem is 10 px.
 */

import {
  type Colours,
  collections,
  coloured,
  conversation,
  library,
  missions,
  myAvatar,
  PLAIN_BUTTON,
  qvClassic,
  reports,
  wordTemple,
} from '../../core_styles/sectionColours';
import { block } from '../../core_styles/style';
import * as theme from '../../core_styles/theme';
import titlePlate from './pictures/titlePlate.svg';

export const SUB_NAV_BACKGROUND = '#77C2E9';
export const SUB_NAV_COLOUR = '#f6fcff';
export const SUB_NAV_HOVER_BACKGROUND = '#6aabcc';
export const SUB_NAV_HOVER_COLOUR = '#FFFFFF';
export const SUB_NAV_ACTIVE_BACKGROUND = '#0C9CE5';
export const SUB_NAV_ACTIVE_COLOUR = '#FFFFFF';
export const LOG_OUT_COLOUR = '#f6fcff';
export const LOG_OUT_HOVER_COLOUR = '#dbe1e4';
export const LOG_OUT_ACTIVE_COLOUR = '#c1c6c9';

export const mainContainerStyle = block(
  'mainContainer',
  (own) => `
  #app { position: absolute; top: 0; left: 0; width: 100%; height: 100%; background: black; z-index: 1; }
  .u-clearfix::after { content: ''; display: block; clear: both; }
  .MainContainer--fullPage${own} { padding: 0; height: 100%; }`,
);

export const contentContainerStyle = block('contentContainer', (own) => `div${own} { padding: 0; }`);

export const headerStyle = block(
  'header',
  () => `
  .Header {
    position: relative; width: 100%; overflow: hidden; color: white; background: ${theme.PRIMARY_HEADER_COLOUR};
  }`,
);

export const loginStyle = block(
  'login',
  (own) => `
  .Navigation-login${own} { float: right; height: 30px; text-align: right; font-size: 1.45rem; }
  span${own} { padding-right: 10px; }
  .Navigation-loginLink${own} { display: inline-block; padding-left: 5px; cursor: pointer; }
  .Navigation-loginLink { color: ${LOG_OUT_COLOUR}; }
  .Navigation-loginLink:hover { color: ${LOG_OUT_HOVER_COLOUR}; }
  .Navigation-loginLink:active { color: ${LOG_OUT_ACTIVE_COLOUR}; }
  .Navigation-loginLink > button { ${PLAIN_BUTTON} }
  #HelpIcon { margin: -3px 2px; }
  #HelpIcon svg { width: 15px; height: 15px; }`,
);

export const linkButtonStyle = block(
  'linkButton',
  (own) =>
    `.LinkButton${own} { display: inline-block; vertical-align: top; width: ${theme.NAV_LINK_WIDTH}; }`,
);
export const linkButtonGlobalStyle = block(
  'linkButtonGlobal',
  () => `
  :where(button.Navigation-link) { ${PLAIN_BUTTON} width: 100%; }
  .Navigation-link {
    display: block; padding: 10px 0; text-align: center; text-decoration: none; color: white; font-size: 1.6rem;
  }
  .Navigation-link:hover, .Navigation-link:active, .Navigation-link:visited { color: white; cursor: pointer; }
  @media (max-width: 1200px) { .Navigation-link { font-size: 1.45rem; } }`,
);

const sectionStyle = (section: string, colours: Colours, more = '') =>
  block(`${section}Link`, () => coloured(colours, `.Navigation-${section}`, 'background') + more);
export const missionsLinkStyle = sectionStyle('missions', missions);
export const reportsLinkStyle = sectionStyle('reports', reports);
export const collectionsLinkStyle = sectionStyle('collections', collections);
export const wordTempleLinkStyle = sectionStyle('word_temple', wordTemple);
export const libraryLinkStyle = sectionStyle('library', library);
export const myAvatarLinkStyle = sectionStyle('my_avatar', myAvatar);
export const qvClassicLinkStyle = sectionStyle(
  'qv_classic',
  qvClassic,
  '.Navigation-qv_classic img { position: relative; top: -8px; left: -6px; }',
);
export const hxLinkStyle = sectionStyle(
  'hx',
  qvClassic,
  '.Navigation-hx img { position: relative; top: -5px; left: -9px; width: 28px; height: 28px; }',
);
export const conversationLinkStyle = sectionStyle('conversation', conversation);

export const fixedHeadingStyle = block(
  'fixedHeading',
  (own) => `.FixedHeading${own} { position: fixed; top: 0; width: 100%; z-index: 10000; }`,
);

export const subHeadingContainerStyle = block(
  'subHeadingContainer',
  () => `
  .SubHeadingContainer {
    color: ${theme.PRIMARY_HEADER_COLOUR}; background: linear-gradient(#043249, #0C9BE4); border-bottom: 1px solid white;
  }
  .SubHeadingContainer h1 { margin: 0; padding: 10px 0 60px; color: white; font-size: 3.3rem; font-weight: normal; }`,
);

export const subNavContainerStyle = block(
  'subNavContainer',
  (own) => `
  .SubNavContainer${own} { position: absolute; bottom: 0; width: 100%; margin: 0; padding: 0; z-index: 2; }
  .SubNavContainer .SubNavLink { padding: 10px 25px; font-size: 1.5rem; }`,
);

export const subNavButtonStyle = block(
  'subNavButton',
  (own) => `
  .Navigation-subLinkButton {
    border: 0; font: inherit; cursor: pointer; display: block; padding: 10px 15px; text-align: center; text-decoration: none;
    color: ${SUB_NAV_COLOUR}; background: ${SUB_NAV_BACKGROUND};
  }
  .Navigation-subLinkButton:hover { color: ${SUB_NAV_HOVER_COLOUR}; background: ${SUB_NAV_HOVER_BACKGROUND}; }
  .Navigation-subLinkButton.is-active, .Navigation-subLinkButton:active {
    color: ${SUB_NAV_ACTIVE_COLOUR}; background: ${SUB_NAV_ACTIVE_BACKGROUND}; font-weight: bold;
  }
  li${own} { display: inline-block; vertical-align: top; margin-bottom: 0; }`,
);

export const footerStyle = block(
  'footer',
  (own) => `
  .Footer${own} { padding: 15px; color: white; background: linear-gradient(#212121, black); line-height: 1.2rem; }
  .Footer-col${own} { display: inline-block; vertical-align: top; width: 50%; }
  img${own} { width: 110px; margin: 3px; }
  .Footer-avatar${own} { position: absolute; right: 20px; bottom: 0; width: 310px; height: 350px; }`,
);

export const navigationStyle = block(
  'navigation',
  () => `
  .Navigation-linksContainer {
    display: inline-block; position: relative; width: calc(100% - ${theme.HOME_LINK_WIDTH}); z-index: 2;
  }
  .LinkButton.is-active { padding-bottom: 10px; }
  .LinkButton.is-notActive { margin-bottom: 10px; }`,
);

export const userPageStyle = block(
  'userPage',
  (own) => `
  #app { position: absolute; top: 0; left: 0; width: 100%; height: 100%; background: none; z-index: 1; }
  .UserPage${own} { position: absolute; top: 0; left: 0; width: 100%; height: 100%; }`,
);

export const notLoggedInStyle = block(
  'notLoggedIn',
  (own) => `
  .Navigation-notLoggedIn${own} { padding: 20px; text-align: center; background: white; border: 1px solid white; }
  a${own} { font-size: large; }`,
);

export const primaryTitleStyle = block(
  'primaryTitle',
  (own) => `
  .PrimaryTitle${own} {
    position: fixed; top: 0; left: 0; width: 28vh; height: 12.8vh; z-index: 200;
    display: flex; justify-content: flex-start; color: #0c9ce5; font-size: 2.6vh; font-weight: bold;
    background: url("${titlePlate}") no-repeat; background-size: contain;
  }
  .PrimaryTitle-icon${own} { width: 6.2vh; height: 6.2vh; margin: 1.8vh; }
  .PrimaryTitle-title${own} { margin-top: 1vh; }`,
);
