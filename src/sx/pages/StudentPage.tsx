import type { ComponentType } from 'react';
import type { Page } from '../app/page';
import * as activity from './activityPages';
import type { Host, Navigation } from './host';
import * as journey from './journeyPages';
import * as missions from './missionPages';
import * as myWords from './myWordsPages';
import { NoMatch } from './NoMatch';
import * as rewards from './rewardPages';

const hosts: { [Name in Page['name']]: Host<Name> } = {
  ...activity,
  ...missions,
  ...rewards,
  ...myWords,
  ...journey,
  NoMatch,
};

/** The page that the address names. */
export function StudentPage({ page, ...navigation }: { page: Page } & Navigation) {
  const Shown = hosts[page.name] as ComponentType<Page & Navigation>;
  return <Shown {...page} {...navigation} />;
}
