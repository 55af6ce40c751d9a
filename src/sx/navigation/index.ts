/**
 * The links, bars and containers of the classic look, with all that they are built from. Today's pages need the blank
 * layout alone: they take their title and toolbar from `app/page_frame`.
 */
export { DocumentTitle, Toolbar, ToolbarLayout, type ToolbarProps } from '../../app/page_frame';
export {
  CloseIcon,
  CollectionsIcon,
  ExitIcon,
  HelpIcon,
  HxIcon,
  MissionsIcon,
  MyAvatarIcon,
  QvClassicAvatarIcon,
  ResizeIcon,
  WordTempleIcon,
} from '../../core_styles/icons/NavigationIcons';
export { Spinner } from '../../core_styles/Spinner';
export { PresentationalBlankUserLayout } from './BlankUserLayout';
export {
  ContentContainer,
  MainContainer,
  PrimaryFooter,
  PrimaryTitle,
  SubHeadingContainer,
  SubNavContainer,
  SubNavLink,
} from './containers';
export {
  CollectionsLink,
  ExternalLinkButton,
  Footer,
  Header,
  HxClassicLink,
  isActive,
  LinkButton,
  MissionsLink,
  MyAvatarLink,
  Navigation,
  OnClickLink,
  SecondaryLayout,
  ToClassicLink,
  WordTempleLink,
} from './links';
export { MouseEventClasses } from './MouseEventClasses';
