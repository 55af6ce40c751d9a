import Divider from '@mui/material/Divider';
import Menu from '@mui/material/Menu';
import MenuItem from '@mui/material/MenuItem';
import { useState } from 'react';
import { css } from '../../core_styles/style';
import { HELP_URL } from '../../settings';
import { stringInitials } from '../report_model';
import { FaIcon, type IconName, LabeledFAIcon } from '../widgets';

const button = css({
  display: 'flex',
  alignItems: 'center',
  gap: 8,
  minWidth: 0,
  marginLeft: 'auto',
  padding: '0 30px 0 24px',
  border: 0,
  background: 'none',
  color: 'white',
  font: 'inherit',
  fontSize: 14,
  lineHeight: 1.35,
  textAlign: 'right',
  textShadow: 'inherit',
  whiteSpace: 'nowrap',
  cursor: 'pointer',
  '& svg': { flex: 'none' },
  '& small': { display: 'block', fontSize: 12 },
  // beside many pages, only a long name's beginning has room
  '& span:first-of-type, & small': { overflow: 'hidden', textOverflow: 'ellipsis' },
  '@media (max-width: 1200px)': { padding: '0 12px' },
});
const initials = css({
  display: 'grid',
  flex: 'none',
  placeItems: 'center',
  width: 40,
  height: 40,
  borderRadius: '50%',
  background: 'white',
  color: '#04759f',
  fontSize: 16,
  fontWeight: 700,
  textShadow: 'none',
});
const menu = css({
  '& .MuiPaper-root': { width: 192 },
  '& .MuiMenuItem-root': { color: '#04759f' },
  '& .MuiMenuItem-root:hover, & .Mui-focusVisible': { background: '#04759f !important', color: 'white' },
});

type Props = {
  userName: string;
  schoolName: string;
  /** The classic page with the account's settings; undefined where there is none. */
  accountLink?: string;
  isParent: boolean;
  onLogOut: () => void;
};

/** The user's name, and what is about the user rather than the students. */
export function UserMenu({ userName, schoolName, accountLink, isParent, onLogOut }: Props) {
  const [anchor, setAnchor] = useState<HTMLElement | null>(null);
  const close = () => setAnchor(null);
  const entry = (label: string, iconName: IconName, href: string, target?: '_blank') => (
    <MenuItem key={label} component="a" href={href} target={target} rel="noopener" onClick={close}>
      <LabeledFAIcon iconName={iconName} label={label} />
    </MenuItem>
  );
  const account = accountLink && entry('Account Settings', 'portrait', accountLink);
  const help = [
    entry('Help', 'graduation-cap', `${HELP_URL}/s/`, '_blank'),
    entry('Contact Us', 'male', `${HELP_URL}/s/contactsupport`, '_blank'),
    <Divider key="line" />,
  ];
  return (
    <>
      <button
        type="button"
        className={button}
        aria-haspopup="menu"
        aria-expanded={anchor !== null}
        onClick={({ currentTarget }) => setAnchor(currentTarget)}
      >
        <span>
          {userName}
          <small>{schoolName}</small>
        </span>
        <span className={initials} aria-hidden="true">
          {stringInitials(userName)}
        </span>
        <FaIcon iconName="caret-down" />
      </button>
      <Menu
        className={menu}
        anchorEl={anchor}
        open={anchor !== null}
        onClose={close}
        style={{ pointerEvents: anchor ? undefined : 'none' }} // the page can be pressed while it fades
        anchorOrigin={{ vertical: 'bottom', horizontal: 'right' }}
        transformOrigin={{ vertical: 'top', horizontal: 'right' }}
      >
        {isParent ? [...help, account] : [account, account && <Divider key="first line" />, ...help]}
        <MenuItem
          onClick={() => {
            close();
            onLogOut();
          }}
        >
          <LabeledFAIcon iconName="sign-out" label="Log Out" />
        </MenuItem>
      </Menu>
    </>
  );
}
