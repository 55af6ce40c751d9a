import type { ReactNode } from 'react';
import { LockSmallIcon } from '../../core_styles/icons/FrameIcons';
import { type Areas, itemLabels, toItems } from './areas';
import { Arcade, Avatar, Collections, Library, Missions, WordTemple } from './icons/SectionIcons';
import * as style from './styles/modernStyles';
import { modernHeaderLockOverlay, modernLockSmallIcon } from './styles/navStyles';
import * as palette from './styles/palette';

const looks = [
  { area: 'missions' as const, label: 'My Missions', Icon: Missions, colours: palette.missions },
  { area: 'collections' as const, label: 'Collections', Icon: Collections, colours: palette.collections },
  { area: 'wordTemple' as const, label: 'Word Temple', Icon: WordTemple, colours: palette.wordTemple },
  { area: 'arcade' as const, label: 'Arcade', Icon: Arcade, colours: palette.wordTemple },
  { area: 'shop' as const, label: 'My Avatar', Icon: Avatar, colours: palette.avatar },
  { area: 'library' as const, label: 'Library', Icon: Library, colours: palette.library },
];

export const ModernNavBar = ({ areas, menu }: { areas: Areas; menu: ReactNode }) => (
  <nav className={style.headerPanel}>
    {toItems(areas, looks).map((item) => (
      <button
        type="button"
        key={item.area}
        className={style.headerItem(item.isCurrent, item.colours)}
        onClick={item.onClick}
        {...itemLabels(item)}
      >
        <i />
        <item.Icon className={style.missionIcon} />
        <span>{item.label}</span>
        <i />
        {item.count > 0 && <span className={style.itemNotification}>{item.count}</span>}
        {item.isLocked && (
          <span className={modernHeaderLockOverlay}>
            <LockSmallIcon className={modernLockSmallIcon} />
          </span>
        )}
      </button>
    ))}
    {menu}
  </nav>
);
