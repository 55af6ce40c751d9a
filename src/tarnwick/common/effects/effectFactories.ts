import type { Engine } from '../../core/registry';
import type { SoundTrack } from './components';

export const createWindowLoop = (minX?: number, minY?: number, maxX?: number, maxY?: number) => ({
  type: 'windowLoop' as const,
  params: { minX, minY, maxX, maxY },
});
export const createDock = (fromLeft?: number, fromRight?: number, fromTop?: number, fromBottom?: number) => ({
  type: 'dock' as const,
  params: { fromLeft, fromRight, fromTop, fromBottom },
});
export const createHyperlink = (address: string) => ({ type: 'hyperlink' as const, init: address });
export const createKillOnParticleComplete = (seconds: number) => ({
  type: 'killOnParticleComplete' as const,
  init: seconds,
});
export const createMomentum = () => 'momentum' as const;
export const createGravity = () => 'gravity' as const;
export const createCameraShake = () => 'cameraShake' as const;
export const createKillOnStageExit = () => 'killOnStageExit' as const;
export const createKillOnTweenComplete = () => 'killOnTweenComplete' as const;
export const createTickerText = () => 'tickerText' as const;
export const createSpineBitRandomiser = () => 'spineBitRandomiser' as const;

export const createCoreExtendedFactory = ({ engine }: { engine: Engine }) => ({
  createSoundBitRandomiser: ({ id, ...track }: SoundTrack & { id: string }) =>
    engine.entityApi.create({
      id,
      components: { type: 'soundBitRandomiser', init: { instanceName: id, ...track } },
    }),
});
