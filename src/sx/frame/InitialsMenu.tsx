/** The student's menu: a round button with the initials, which opens a panel over the whole window. */
import { type ComponentType, useState } from 'react';
import { onePress } from '../../app/presses';
import { MenuOpenIcon } from '../../core_styles/icons/FrameIcons';
import { ModalDialog } from '../../core_styles/ModalDialog';
import { ClassicIcon, CloseIcon, HexlarkIcon, LogoutIcon, MyWordsIcon } from './icons/SectionIcons';
import * as modern from './styles/modernStyles';
import * as nav from './styles/navStyles';
import * as palette from './styles/palette';
import * as ratio from './styles/ratioMenuStyles';

export type MenuProps = {
  collectionNotificationCount: number;
  userName: string;
  userInitials: string;
  onClickMyWords: () => void;
  showClassicLink: boolean;
  onClickQvClassic: () => void;
  showHexlarkLink: boolean;
  onClickHexlark: () => void;
  onClickLogout: () => void;
};

type LinkProps = {
  icon: ComponentType<{ className: string }>;
  text: string;
  colours: palette.Colours;
  onClick: () => void;
};
const MenuLink = ({ icon: Icon, text, colours, onClick }: LinkProps) => (
  <button type="button" className={modern.menuLink(colours)} onClick={onePress(onClick)}>
    <div className={modern.iconAndText}>
      <Icon className={modern.linkIcon} />
      {text}
    </div>
  </button>
);

const OpenMenu = ({ onClose, ...props }: MenuProps & { onClose: () => void }) => (
  <ModalDialog className={modern.navigationContainer} label="Menu" onClose={onClose}>
    <h2 className={modern.navigationName}>{props.userName}</h2>
    <div className={modern.navigationLinksContainer}>
      <MenuLink
        icon={MyWordsIcon}
        text="My Words"
        colours={palette.myWords}
        onClick={() => {
          onClose(); // who is there already stays
          props.onClickMyWords();
        }}
      />
      {props.showHexlarkLink && (
        <MenuLink
          icon={HexlarkIcon}
          text="Hexlark"
          colours={palette.hexlark}
          onClick={props.onClickHexlark}
        />
      )}
      {props.showClassicLink && (
        <MenuLink
          icon={ClassicIcon}
          text="QV Classic"
          colours={palette.qvClassic}
          onClick={props.onClickQvClassic}
        />
      )}
      <MenuLink icon={LogoutIcon} text="Exit" colours={palette.logOut} onClick={props.onClickLogout} />
    </div>
    <button type="button" className={modern.closeBtn} onClick={onClose} aria-label="Close the menu">
      <CloseIcon className={modern.closeIcon} />
    </button>
  </ModalDialog>
);

type Look = { menuIcon: string; menuOpenIcon: string; notificationIcon?: string };

function Menu({ look, ...props }: MenuProps & { look: Look }) {
  const [isOpen, setIsOpen] = useState(false);
  const count = props.collectionNotificationCount;
  return (
    <>
      <button
        type="button"
        className={look.menuIcon}
        aria-haspopup="dialog"
        aria-label={`${props.userInitials} Menu`.trim()}
        onClick={() => setIsOpen(true)}
      >
        {props.userInitials}
        <MenuOpenIcon className={look.menuOpenIcon} />
      </button>
      {look.notificationIcon && count > 0 && <div className={look.notificationIcon}>{count}</div>}
      {isOpen && <OpenMenu {...props} onClose={() => setIsOpen(false)} />}
    </>
  );
}

export const InitialsMenu = (props: MenuProps) => <Menu {...props} look={modern} />;
export const RatioInitialsMenu = (props: MenuProps) => <Menu {...props} look={ratio} />;
export const JourneyInitialsMenu = (props: MenuProps) => (
  <div className={nav.menuPanel}>
    <Menu {...props} look={nav} />
  </div>
);
