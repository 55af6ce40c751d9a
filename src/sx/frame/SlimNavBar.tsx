import type { ReactNode } from 'react';
import { LockSmallIcon } from '../../core_styles/icons/FrameIcons';
import { type Areas, itemLabels, toItems } from './areas';
import { Arcade, Avatar, Book, Chest, Lettera, Planet } from './icons/NavBarIcons';
import * as palette from './styles/palette';
import * as style from './styles/slimHeaderStyles';

const looks = [
  { area: 'missions' as const, label: 'Missions', Icon: Planet, colours: palette.missions },
  { area: 'collections' as const, label: 'Collections', Icon: Chest, colours: palette.collections },
  { area: 'wordTemple' as const, label: 'WordTemple', Icon: Lettera, colours: palette.wordTemple },
  { area: 'arcade' as const, label: 'Arcade', Icon: Arcade, colours: palette.wordTemple },
  { area: 'shop' as const, label: 'Avatar', Icon: Avatar, colours: palette.avatar },
  { area: 'library' as const, label: 'Library', Icon: Book, colours: palette.library },
];

export const SlimNavBar = ({ areas, menu }: { areas: Areas; menu: ReactNode }) => (
  <div className={style.headerBackground}>
    <nav className={style.headerPanel}>
      {toItems(areas, looks).map((item) => (
        <button
          type="button"
          key={item.area}
          className={style.slimHeaderItem}
          onClick={item.onClick}
          {...itemLabels(item)}
        >
          <span className={style.slimHeaderItemButton(item.isCurrent, item.colours)}>{item.label}</span>
          <span className={style.slimHeaderItemIcon}>
            <span className={style.slimHeaderItemWrapper}>
              <item.Icon className={style.slimIcon} />
              {item.count > 0 && <span className={style.slimHeaderNotificationCount}>{item.count}</span>}
              {item.isLocked && <LockSmallIcon className={style.slimHeaderLockIcon} />}
            </span>
          </span>
        </button>
      ))}
      {menu}
    </nav>
  </div>
);
