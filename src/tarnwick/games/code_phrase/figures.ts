import type { code_phrase } from '#art';
import { createPoseActor, characterPoses as poses } from '../../characters/common';
import type { AnimationOf } from '../../core/assets/art';
import { EFFECTS_VOLUME, STEREO, soundsOf } from './assets';

type Art = typeof code_phrase;
type Move = AnimationOf<Art['skeletons']['spy']>; // the guard's have the same names

const FADE_SECONDS = 0.15;
const fadesBetween = <Name extends string>(from: readonly Name[], to: readonly Name[]) =>
  from.flatMap((one) => to.map((other) => [one, other, FADE_SECONDS] as const));

export const WIN_EXIT = 'win_exit';
export const LOSE_EXIT = 'lose_exit';
export const HEAR_PHRASE = 'hearPhrase';
const CALMED = 'suspicionFromAlert';
const ALARMED = 'suspicionFromTrust';

/** How spy and guard feel after an answer. */
export const feelingFor = (trust: number, previousTrust: number | null) => {
  const suspicion = previousTrust !== null && previousTrust < trust ? CALMED : ALARMED;
  return ['lose', 'alert', suspicion, 'trust', 'win'][trust] ?? suspicion;
};

const startThenLoop = (anim: Move, loop: Move) => [{ anim }, { anim: loop, loop: true }];
/** Both enter as wary as they stay until the first answer. */
const FEELINGS = {
  [poses.IDLE]: startThenLoop('enter', 'suspicion_loop'),
  lose: startThenLoop('lose_start', 'lose_loop'),
  alert: startThenLoop('alert_start', 'alert_loop'),
  [CALMED]: startThenLoop('suspicion_start_from_alert', 'suspicion_loop'),
  [ALARMED]: startThenLoop('suspicion_start_from_trust', 'suspicion_loop'),
  trust: startThenLoop('trust_start', 'trust_loop'),
  win: startThenLoop('win_start', 'win_loop'),
  [WIN_EXIT]: [{ anim: 'win_exit' as const }],
  [LOSE_EXIT]: [{ anim: 'lose_exit' as const }],
};
const STARTS: readonly Move[] = [
  'lose_start',
  'alert_start',
  'suspicion_start_from_alert',
  'suspicion_start_from_trust',
  'trust_start',
  'win_start',
];
const LOOPS: readonly Move[] = ['lose_loop', 'alert_loop', 'suspicion_loop', 'trust_loop', 'win_loop'];
const FADES = fadesBetween([...STARTS, ...LOOPS], [...STARTS, 'win_exit', 'lose_exit']);

const WHOOSH = soundsOf('sfxWhoosh');
const heardAt = (stereo: number) => (oneOf: ReturnType<typeof soundsOf>) => [
  { oneOf, stereo, volume: EFFECTS_VOLUME },
];

const bySpy = heardAt(STEREO.spy);
export const spyPackage = createPoseActor<Art, 'spy'>('cpSpy', {
  skeleton: 'spy',
  skin: () => 'spy_1',
  poses: FEELINGS,
  fades: FADES,
  sounds: {
    [poses.IDLE]: bySpy(WHOOSH),
    [WIN_EXIT]: bySpy(soundsOf('sfxFootstepsSpy')),
    [LOSE_EXIT]: bySpy(soundsOf('sfxFootstepsSpy')),
  },
});

/** One a level, in this order. */
const GUARDS = ['adversary_1', 'adversary_2', 'adversary_4', 'adversary_3'] as const;
const byGuard = heardAt(STEREO.guard);
export const guardPackage = createPoseActor<Art, 'adversary'>('cpAdversary', {
  skeleton: 'adversary',
  skin: ({ engine }) => GUARDS[engine.getSingleton('cpGameState').state.level % GUARDS.length] ?? GUARDS[0],
  poses: FEELINGS,
  fades: FADES,
  sounds: {
    [poses.IDLE]: byGuard(WHOOSH),
    [WIN_EXIT]: byGuard(WHOOSH),
    [LOSE_EXIT]: byGuard(soundsOf('sfxFootstepsAdversary')),
  },
});

const byVan = heardAt(STEREO.van);
const idle = { anim: 'idle', loop: true } as const;
export const vanPackage = createPoseActor<Art, 'van'>('cpVan', {
  skeleton: 'van',
  skin: () => 'van_1',
  poses: {
    [poses.IDLE]: [{ anim: 'enter' }, idle],
    [HEAR_PHRASE]: [{ anim: 'hear_phrase' }, idle],
    [WIN_EXIT]: [{ anim: 'win_exit' }],
    [LOSE_EXIT]: [{ anim: 'lose_exit' }],
  },
  fades: fadesBetween(['idle', 'hear_phrase'], ['hear_phrase', 'win_exit', 'lose_exit']),
  sounds: {
    [poses.IDLE]: byVan(soundsOf('sfxVanStop')),
    [WIN_EXIT]: byVan(soundsOf('sfxVanStart')),
    [LOSE_EXIT]: byVan(soundsOf('sfxVanStart')),
  },
});
