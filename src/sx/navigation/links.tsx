/** The coloured section links, and the page frame that is made of them. */
import type { MouseEvent, ReactNode } from 'react';
import { Link, type Location, useLocation } from '../../app/router';
import logo from '../../core_styles/icons/logo.svg';
import {
  CollectionsIcon,
  HelpIcon,
  HxIcon,
  MissionsIcon,
  MyAvatarIcon,
  QvClassicAvatarIcon,
  WordTempleIcon,
} from '../../core_styles/icons/NavigationIcons';
import { globalDefinition } from '../../core_styles/theme';
import { MouseEventClasses } from './MouseEventClasses';
import ResponsiveWidthContainer from './responsive_width_container';
import { Stars } from './stars';
import * as style from './style';

type Section = 'missions' | 'collections' | 'word_temple' | 'my_avatar';
type Click = (event: MouseEvent) => void;

/** The word in the address by which a section is known. */
const words: Record<Section, RegExp> = {
  missions: /\/(missions|secondary|journey)\b/,
  collections: /\/collections\b/,
  word_temple: /\/word_temple\b/,
  my_avatar: /\/shop\b/,
};
/** The class list of a section's link. */
export const isActive = ({ pathname }: Pick<Location, 'pathname'>, section: Section) =>
  `Navigation-${section} ${words[section].test(pathname) ? 'is-active' : 'is-notActive'}`;

function Button({ className, children }: { className: string; children: ReactNode }) {
  const own = style.linkButtonStyle.useScoped();
  style.linkButtonGlobalStyle.useGlobal();
  return (
    <div {...own} className={`LinkButton ${className}`}>
      <MouseEventClasses toggleClassPrefix="Navigation-">{children}</MouseEventClasses>
    </div>
  );
}

type ButtonProps = { className: string; children: ReactNode };
export const OnClickLink = ({ onClick, className, children }: ButtonProps & { onClick?: Click }) => (
  <Button className={className}>
    <button type="button" className="Navigation-link" onClick={onClick}>
      {children}
    </button>
  </Button>
);
export const LinkButton = ({ to, className, children }: ButtonProps & { to: string }) => (
  <Button className={className}>
    <Link to={to} className="Navigation-link">
      {children}
    </Link>
  </Button>
);
export const ExternalLinkButton = ({ to, className, children }: ButtonProps & { to: string }) => (
  <Button className={className}>
    <a href={to} className="Navigation-link">
      {children}
    </a>
  </Button>
);

export function MissionsLink({ onClick }: { onClick?: Click }) {
  style.missionsLinkStyle.useScoped();
  return (
    <OnClickLink className={isActive(useLocation(), 'missions')} onClick={onClick}>
      <MissionsIcon /> Missions
    </OnClickLink>
  );
}
type PrefixProps = { pathPrefix?: string };
export function CollectionsLink({ pathPrefix = '' }: PrefixProps) {
  style.collectionsLinkStyle.useScoped();
  return (
    <LinkButton className={isActive(useLocation(), 'collections')} to={`${pathPrefix}/collections`}>
      <CollectionsIcon /> Collections
    </LinkButton>
  );
}
export function WordTempleLink({ pathPrefix = '' }: PrefixProps) {
  style.wordTempleLinkStyle.useScoped();
  return (
    <LinkButton className={isActive(useLocation(), 'word_temple')} to={`${pathPrefix}/word_temple`}>
      <WordTempleIcon /> Word Temple
    </LinkButton>
  );
}
export function MyAvatarLink({ pathPrefix = '' }: PrefixProps) {
  style.myAvatarLinkStyle.useScoped();
  return (
    <LinkButton className={isActive(useLocation(), 'my_avatar')} to={`${pathPrefix}/shop/head`}>
      <MyAvatarIcon /> My Avatar
    </LinkButton>
  );
}
export function ToClassicLink({ onClick }: { onClick?: Click }) {
  style.qvClassicLinkStyle.useScoped();
  return (
    <OnClickLink className="Navigation-qv_classic" onClick={onClick}>
      <QvClassicAvatarIcon /> QV Classic
    </OnClickLink>
  );
}
export function HxClassicLink({ onClick }: { onClick?: Click }) {
  style.hxLinkStyle.useScoped();
  return (
    <OnClickLink className="Navigation-hx" onClick={onClick}>
      <HxIcon /> Hexlark
    </OnClickLink>
  );
}

export function Header({ children }: { children: ReactNode }) {
  style.headerStyle.useScoped();
  return (
    <div className="Header">
      <Stars className="Stars" height={100} width={window.outerWidth} numOfStars={100} topOffset={0}>
        {children}
      </Stars>
    </div>
  );
}

type NavigationProps = PrefixProps & {
  showHexlarkLink?: boolean;
  showClassicLink?: boolean;
  onClickHexlark?: Click;
  onClickQvClassic?: Click;
  onClickMissions?: Click;
};
export function Navigation({ pathPrefix, ...props }: NavigationProps) {
  style.navigationStyle.useScoped();
  return (
    <ResponsiveWidthContainer>
      <div className="Navigation-linksContainer">
        <MissionsLink onClick={props.onClickMissions} />
        <CollectionsLink pathPrefix={pathPrefix} />
        <WordTempleLink pathPrefix={pathPrefix} />
        <MyAvatarLink pathPrefix={pathPrefix} />
        {props.showClassicLink && <ToClassicLink onClick={props.onClickQvClassic} />}
        {props.showHexlarkLink && <HxClassicLink onClick={props.onClickHexlark} />}
      </div>
    </ResponsiveWidthContainer>
  );
}

function Login({ name, signOut }: { name: string; signOut: () => void }) {
  const own = style.loginStyle.useScoped();
  return (
    <ResponsiveWidthContainer>
      <div {...own} className="Navigation-login">
        <span {...own}>{name}</span>
        <HelpIcon />
        <div {...own} className="Navigation-loginLink">
          <button type="button" onClick={() => signOut()}>
            Log out
          </button>
        </div>
      </div>
    </ResponsiveWidthContainer>
  );
}

export function Footer() {
  const own = style.footerStyle.useScoped();
  return (
    <div {...own} className="Footer">
      <ResponsiveWidthContainer>
        <div {...own} className="Footer-col">
          <img {...own} src={logo} alt="Quorvel" />
        </div>
        <div {...own} className="Footer-col">
          © Quorvel {new Date().getFullYear()}
        </div>
      </ResponsiveWidthContainer>
    </div>
  );
}

type SecondaryLayoutProps = NavigationProps & {
  usersName: string;
  onClickLogout: () => void;
  children: ReactNode;
};
export function SecondaryLayout({ usersName, onClickLogout, children, ...navigation }: SecondaryLayoutProps) {
  globalDefinition.useGlobal();
  return (
    <div>
      <Header>
        <Login name={usersName} signOut={onClickLogout} />
        <Navigation {...navigation} />
      </Header>
      <div>{children}</div>
      <Footer />
    </div>
  );
}
