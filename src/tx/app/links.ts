/** What pages of the area are given to lead on. They build no addresses: they call it. */
import type { ReactNode } from 'react';
import type { MissionRef } from './missionPage';

/** A link to the page where a mission is given to students. */
export type HrefMissionLink = (mission: MissionRef, children: ReactNode) => ReactNode;

/** The class on show. It stays while the teacher goes from page to page. */
export type ClassChoice = { selectedGroup?: string; onSelectGroup: (groupId: string) => void };
