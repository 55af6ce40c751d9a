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
export { DocumentTitle } from './DocumentTitle';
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
} from './icons';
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
export { Toolbar, ToolbarLayout, type ToolbarProps } from './toolbar';
