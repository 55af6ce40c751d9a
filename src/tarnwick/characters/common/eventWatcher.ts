import type { Context } from '../../core/context';
import { type ComponentType, defineSystem } from '../../core/declare';
import type { AnimationEvent } from '../../core/skeleton';

/** `id` is the entity whose skeleton told it. */
type Handler = (context: Context, event: AnimationEvent & { id: string }) => void;

/** Answers what the moving skeletons of a kind tell, by the name of the event; the kind "spine" is all of them. */
export const createEventWatcher =
  (id: string, kind: ComponentType, handlers: Readonly<Record<string, Handler>>) => (context: Context) =>
    defineSystem({
      id,
      entities: [{ name: 'skeletons', components: [kind, 'spine'] }],
      system({ skeletons }) {
        for (const { id, spine } of skeletons)
          for (const event of spine.state.customEventsToNotifyOtherSystems)
            handlers[event.name]?.(context, { ...event, id });
      },
    });
