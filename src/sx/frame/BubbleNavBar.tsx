import type { ReactNode } from 'react';
import { LockSmallIcon } from '../../core_styles/icons/FrameIcons';
import { type Areas, itemLabels, toItems } from './areas';
import { Arcade, Avatar, Book, Chest, Lettera, Planet } from './icons/NavBarIcons';
import * as style from './styles/navStyles';

const looks = [
  { area: 'missions' as const, label: 'Journey', Icon: Planet, glow: style.planetColor },
  { area: 'collections' as const, label: 'Collections', Icon: Chest, glow: style.chestColor },
  { area: 'shop' as const, label: 'Shop', Icon: Avatar, glow: style.avatarColor },
  { area: 'library' as const, label: 'Library', Icon: Book, glow: style.bookColor },
  { area: 'wordTemple' as const, label: 'Word Temple', Icon: Lettera, glow: style.letteraColor },
  { area: 'arcade' as const, label: 'Arcade', Icon: Arcade, glow: style.letteraColor },
];

export const BubbleNavBar = ({ areas, menu }: { areas: Areas; menu: ReactNode }) => (
  <div className={style.headerPanel}>
    <nav className={style.headerSubPanel}>
      <div className={style.headerSubSubPanel}>
        <div className={style.headerBar} />
        <div className={style.headerList}>
          {toItems(areas, looks).map((item) => (
            <button
              type="button"
              key={item.area}
              className={style.headerItem(item.isCurrent, item.glow)}
              onClick={item.onClick}
              {...itemLabels(item)}
            >
              <item.Icon className={style.missionIcon(item.isCurrent)} />
              <span className={style.missionText}>{item.label}</span>
              {item.isLocked && (
                <span className={style.headerLockOverlay}>
                  <LockSmallIcon className={style.lockSmallIcon} />
                </span>
              )}
            </button>
          ))}
        </div>
      </div>
    </nav>
    {menu}
  </div>
);
