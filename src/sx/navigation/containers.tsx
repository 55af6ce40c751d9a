/** Page and content containers, headings, the sub navigation, the title plate and the legal bar. */
import styled from '@emotion/styled';
import { type ComponentType, type MouseEvent, type ReactNode, useEffect, useState } from 'react';
import logo from '../../core_styles/icons/logo.svg';
import ResponsiveWidthContainer from './responsive_width_container';
import * as style from './style';

type Props = { children: ReactNode };

export function MainContainer({ children, classModifier = 'default' }: Props & { classModifier?: string }) {
  const own = style.mainContainerStyle.useScoped();
  return (
    <div {...own} className={`MainContainer MainContainer--${classModifier}`}>
      {children}
    </div>
  );
}

export function ContentContainer({ children }: Props) {
  const own = style.contentContainerStyle.useScoped();
  return (
    <ResponsiveWidthContainer>
      <div {...own} className="ContentContainer">
        {children}
      </div>
    </ResponsiveWidthContainer>
  );
}

export function PrimaryTitle({ icon: Icon, title }: { icon: ComponentType; title: string }) {
  const own = style.primaryTitleStyle.useScoped();
  return (
    <div {...own} className="PrimaryTitle">
      <div {...own} className="PrimaryTitle-icon">
        <Icon />
      </div>
      <div {...own} className="PrimaryTitle-title">
        {title}
      </div>
    </div>
  );
}

/** Stays at the window's top once the page is scrolled by `threshold` pixels. */
export function FixedHeading({ children, threshold }: Props & { threshold: number }) {
  const own = style.fixedHeadingStyle.useScoped();
  const [isFixed, setIsFixed] = useState(false);
  useEffect(() => {
    const evaluate = () => setIsFixed(window.scrollY >= threshold);
    evaluate();
    window.addEventListener('scroll', evaluate);
    return () => window.removeEventListener('scroll', evaluate);
  }, [threshold]);
  useEffect(() => {
    document.body.style.marginTop = `${isFixed ? threshold : 0}px`;
  }, [isFixed, threshold]);
  return (
    <div {...own} className={isFixed ? 'FixedHeading' : undefined}>
      {children}
    </div>
  );
}

export function SubHeadingContainer({ children }: Props) {
  style.subHeadingContainerStyle.useScoped();
  return (
    <FixedHeading threshold={100}>
      <div className="SubHeadingContainer">
        <ResponsiveWidthContainer>{children}</ResponsiveWidthContainer>
      </div>
    </FixedHeading>
  );
}

type SubNavLinkProps = Props & { onClick: (event: MouseEvent) => void; className: string };
/** The current entry gets the class "is-active". */
export function SubNavLink({ children, onClick, className }: SubNavLinkProps) {
  const own = style.subNavButtonStyle.useScoped();
  return (
    <li {...own}>
      <button type="button" className={`Navigation-subLinkButton SubNavLink ${className}`} onClick={onClick}>
        {children}
      </button>
    </li>
  );
}
export function SubNavContainer({ children }: Props) {
  const own = style.subNavContainerStyle.useScoped();
  return (
    <ul {...own} className="SubNavContainer">
      {children}
    </ul>
  );
}

export const Footer = styled.div<{ position?: string }>(({ position = 'fixed' }) => ({
  position: position as 'fixed',
  bottom: 0,
  left: 0,
  width: '100%',
  height: '10vh',
  background: 'linear-gradient(transparent, rgba(0, 0, 0, 0.75)) no-repeat',
  backgroundSize: 'cover',
  fontSize: '2vh',
  display: 'flex',
  justifyContent: 'center',
}));
export const FooterLogo = styled.img({ height: '80%', marginRight: '2vh' });
export const FooterText = styled.div({
  lineHeight: '8vh',
  color: 'rgb(221, 221, 221)',
  '@media (orientation: portrait)': { display: 'none' },
});

export const PrimaryFooter = ({ position }: { position?: string }) => (
  <Footer position={position}>
    <FooterLogo src={logo} alt="Quorvel" />
    <FooterText>© {new Date().getFullYear()} Quorvel. All rights reserved.</FooterText>
  </Footer>
);
