import type { Rig } from '../../../rigging/rig';

/** The same figure with other pictures in some of its slots. */
export const wearing = (rig: Rig, pictures: Readonly<Record<string, () => string>>): Rig => ({
  ...rig,
  slots: rig.slots.map((slot) => {
    const picture = pictures[slot.name];
    return picture ? { ...slot, pictures: { [slot.name]: picture }, shown: slot.name } : slot;
  }),
});

/** Only the slots with these names. */
export const only = (rig: Rig, names: string): Rig => ({
  ...rig,
  slots: rig.slots.filter(({ name }) => names.split(' ').includes(name)),
});

export const without = (rig: Rig, names: string): Rig => ({
  ...rig,
  slots: rig.slots.filter(({ name }) => !names.split(' ').includes(name)),
});
