import {
  type Colours,
  coloured,
  missions,
  myAvatar,
  PLAIN_BUTTON,
  wordTemple,
} from '../../core_styles/sectionColours';
import { block } from '../../core_styles/style';
import * as theme from '../../core_styles/theme';

export const toolbarPageStyle = block(
  'toolbarPage',
  (own) => `
  .ToolbarPage${own} { position: absolute; top: 0; left: 0; width: 100%; height: 100%; background: white; z-index: 1; }
  .ToolbarPage-tooSmall${own} {
    display: none; position: absolute; inset: 0; background: rgba(0, 0, 0, 0.9); z-index: 20;
    font-family: Lato, sans-serif;
  }
  .ToolbarPage-resizeImg${own} { margin: 0 auto; padding: 0 2%; max-width: 410px; }
  h2${own} { text-align: center; color: white; font-size: 4rem; }
  @media (max-width: 1023px) { .ToolbarPage-tooSmall${own} { display: block; } }
  @media (max-width: 375px) { h2${own} { font-size: 3rem; } }`,
);

const toolbarColours = (variant: string, own: string, colours: Colours) => `
  .Toolbar--${variant}${own} .Toolbar-logo${own} { background: ${colours[0]}; }
  ${coloured(colours, `.Toolbar--${variant}${own} .Toolbar-exit${own}`, 'color')}`;

export const toolbarStyle = block(
  'toolbar',
  (own) => `
  .Toolbar${own} { position: relative; top: 0; width: 100%; height: 42px; background: white; z-index: 10; }
  .Toolbar--cover${own} { position: fixed; }
  .Toolbar--activity${own} { border-bottom: 3px solid ${theme.MISSIONS_COLOUR}; }
  .Toolbar-logo${own} {
    float: left; display: flex; align-items: center; justify-content: center; width: 75px; height: 41px;
  }
  ${toolbarColours('default', own, myAvatar)}
  ${toolbarColours('shop', own, myAvatar)}
  ${toolbarColours('wordTemple', own, wordTemple)}
  ${toolbarColours('activity', own, missions)}
  .Toolbar--activity${own} .Toolbar-logo${own} { border-bottom: 3px solid ${theme.MISSIONS_COLOUR}; }
  .Toolbar-title${own} { float: left; margin: 10px 0 0 10px; font-family: Lato, sans-serif; font-size: 1.6rem; }
  .Toolbar-exit${own} { position: relative; float: right; margin: 10px 20px 0 0; }
  .Toolbar-exit${own}::after { content: ''; position: absolute; inset: -10px -20px; } /* room for a finger */
  .Toolbar-exit, .Toolbar-exit svg { width: 28px; height: 24px; }
  button${own} { ${PLAIN_BUTTON} float: right; }
  button${own}:focus-visible { outline-offset: -3px; } /* it fills the corner of the window */`,
);
