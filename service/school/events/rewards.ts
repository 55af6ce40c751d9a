/** Events of chests, the avatar shop and the arcade. Prices and balances are the school's own. */

import { recordUnder } from '../../ids';
import { currencyOf } from '../../seeds/people';
import { findGarment, PLAIN_SKIN, skins } from '../../seeds/wardrobe';
import { notAllowed, Refusal } from '../refusal';
import type { School } from '../school';
import type { StudentRecord } from '../state';
import { payTiles } from '../tiles';
import { inside, type LearningEvent } from './parse';

export function rewardAccepted(school: School, student: StudentRecord, { details }: LearningEvent) {
  const chestId = String(details.chestId);
  const chest = student.chests.find(({ id }) => id === chestId);
  if (!chest) return; // opened before, or never the student's
  student.chests = student.chests.filter((each) => each !== chest);
  student.gems += chest.gems;
  student.tiles.push(...chest.tiles);
  const cause = { source: 'chest', action: 'accepted' };
  if (chest.gems > 0) school.pushes.announce(student.userId, 'gems', { ...cause, change: chest.gems });
  if (chest.tiles.length > 0) school.pushes.announce(student.userId, 'tiles', cause);
}

function spendGems(school: School, student: StudentRecord, gems: number, source: string) {
  if (gems > student.gems) throw new Refusal('There are not enough gems.');
  student.gems -= gems;
  if (gems > 0)
    school.pushes.announce(student.userId, 'gems', { source, action: 'purchased', change: -gems });
}

function wear(student: StudentRecord, itemId: string) {
  const slot = findGarment(itemId)?.slot;
  student.wears = student.wears.filter((id) => findGarment(id)?.slot !== slot).concat(itemId);
}

/** An item or a skin was clicked: `equipped` tells whether it is worn now. */
export function resourceUsed(school: School, student: StudentRecord, { details }: LearningEvent) {
  const isWorn = inside(details, 'selectedItem', 'equipped') === true;
  const skin = inside(details, 'selectedItem', 'skin', 'id');
  const itemId = inside(details, 'selectedItem', 'item', 'id');
  if (typeof skin === 'string') {
    if (!skins.includes(skin)) throw new Refusal('There is no such skin.');
    student.skin = isWorn ? skin : PLAIN_SKIN;
  } else {
    const garment = typeof itemId === 'string' ? findGarment(itemId) : undefined;
    if (!garment) throw new Refusal('There is no such item.');
    if (isWorn && !ownsGarment(student, garment.id)) throw notAllowed('the item has not been bought.');
    if (isWorn) wear(student, garment.id);
    else student.wears = student.wears.filter((id) => id !== garment.id);
  }
  school.pushes.announce(student.userId, 'outfit', { source: 'shop', action: 'used' });
}

/** What an item costs, whatever the page says, is the school's to know: the event counts for the item's id alone. */
export function resourcePurchased(school: School, student: StudentRecord, { details }: LearningEvent) {
  const itemId = inside(details, 'selectedItem', 'item', 'id');
  const garment = typeof itemId === 'string' ? findGarment(itemId) : undefined;
  if (!garment) throw new Refusal('There is no such item.');
  if (student.owns.includes(garment.id)) return;
  if (currencyOf(student.userId) === 'gems') spendGems(school, student, garment.gemPrice, 'shop');
  else payTiles(school, student, garment.tilePrice);
  student.owns.push(garment.id);
  wear(student, garment.id);
  const cause = { source: 'shop', action: 'purchased', itemId: garment.id };
  school.pushes.announce(student.userId, 'purchase', cause);
  school.pushes.announce(student.userId, 'outfit', cause);
}

export const ownsGarment = ({ owns }: StudentRecord, id: string) =>
  owns.includes(id) || findGarment(id)?.gemPrice === 0;

export function arcadePurchased(school: School, student: StudentRecord, { details }: LearningEvent) {
  const { currency, amount } = details;
  if (currency !== 'gems' || typeof amount !== 'number' || !Number.isInteger(amount) || amount <= 0)
    throw new Refusal('The arcade takes a whole number of gems above 0.');
  spendGems(school, student, amount, 'arcade');
}

const LONGEST_NAME = 50;
export function arcadeSubmitted(student: StudentRecord, { details }: LearningEvent) {
  const { type, score } = details;
  if (typeof score !== 'number' || !Number.isFinite(score)) return;
  const game = typeof type === 'string' ? type.slice(0, LONGEST_NAME) : 'score';
  if (Object.keys(student.arcadeScores).length > 50 && !Object.hasOwn(student.arcadeScores, game)) return;
  student.arcadeScores = {
    ...student.arcadeScores,
    [game]: Math.max(score, recordUnder(student.arcadeScores, game) ?? 0),
  };
}
