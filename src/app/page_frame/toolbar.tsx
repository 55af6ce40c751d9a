/** A white bar with a logo box, a title and the way out, and a whole page under it. */
import { type ComponentType, type CSSProperties, type MouseEvent, type ReactNode, useEffect } from 'react';
import { ExitIcon, ResizeIcon } from '../../core_styles/icons/NavigationIcons';
import { Link } from '../router';
import { toolbarPageStyle, toolbarStyle } from './style';

export type ToolbarProps = {
  icon: ComponentType<{ className: string }>;
  /** "default", "shop", "wordTemple" or "activity" */
  className?: string;
  title?: string;
  /** A path of the router, or what to do. */
  exitTo: string | ((event: MouseEvent) => void);
  coverContent?: boolean;
};

export function Toolbar({ icon: Icon, className, title, exitTo, coverContent }: ToolbarProps) {
  const own = toolbarStyle.useScoped();
  const exit = (
    <div {...own} className="Toolbar-exit">
      <ExitIcon />
    </div>
  );
  const classes = [
    'Toolbar',
    coverContent === true && 'Toolbar--cover',
    `Toolbar--${className || 'default'}`,
  ];
  return (
    <div {...own} className={classes.filter(Boolean).join(' ')}>
      <div {...own} className="Toolbar-logo">
        <Icon className="Toolbar-logo-icon" />
      </div>
      <div {...own} className="Toolbar-title">
        {title}
      </div>
      {typeof exitTo === 'string' ? (
        <Link to={exitTo} aria-label="Exit">
          {exit}
        </Link>
      ) : (
        <button {...own} type="button" onClick={exitTo} aria-label="Exit">
          {exit}
        </button>
      )}
    </div>
  );
}

type ToolbarLayoutProps = {
  toolbar: ToolbarProps;
  pageStyles?: CSSProperties;
  children: ReactNode;
  /** Called once, when the page is shown. */
  onLoad?: () => void;
  /** The page can be used on a phone, too. */
  fitsEveryWindow?: boolean;
};

export function ToolbarLayout(props: ToolbarLayoutProps) {
  const { toolbar, pageStyles, children, onLoad, fitsEveryWindow = false } = props;
  const own = toolbarPageStyle.useScoped();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new callback is no new page
  useEffect(() => onLoad?.(), []);
  return (
    <div {...own} className="ToolbarPage" style={pageStyles}>
      <Toolbar {...toolbar} />
      {children}
      {!fitsEveryWindow && (
        <div {...own} className="ToolbarPage-tooSmall">
          <h2 {...own}>This page needs a wider window. Please make it larger, or use a bigger screen.</h2>
          <div {...own} className="ToolbarPage-resizeImg">
            <ResizeIcon svgStyles={{ fill: 'white' }} />
          </div>
        </div>
      )}
    </div>
  );
}
