/** Small exercises for tests. */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { vi } from 'vitest';
import { type Components, formatContentAsBlock, serializeDocument, TupperwareRenderer } from './document';
import {
  type ExerciseEvents,
  ExerciseEventsContext,
  type ExerciseState,
  ExerciseStoreProvider,
  initialState,
} from './model';
import { oneByOneComponents } from './one_by_one';
import { VanillaExercise, vanillaComponents } from './vanilla';

type Data = Record<string, unknown>;
export const block = (type: string, data: Data, ...nodes: unknown[]) => ({
  object: 'block',
  type,
  data,
  nodes,
});
export const text = (words: string, type?: string, data: Data = {}) => ({
  object: 'text',
  leaves: [{ text: words, marks: type ? [{ type, data }] : [] }],
});

/** Shows an exercise as the activity page does, and hears what it tells. */
export function showExercise(
  nodes: unknown[],
  { opensWith = initialState, components = {} as Components } = {},
) {
  const data = serializeDocument([formatContentAsBlock(JSON.stringify({ document: { nodes } }))]);
  const pieces = { ...vanillaComponents, ...oneByOneComponents, ...components };
  return showPage(<TupperwareRenderer data={data} components={pieces} />, opensWith);
}

/** The same for one that has no document. */
export function showPage(exercise: ReactNode, opensWith: ExerciseState = initialState) {
  const told: string[] = [];
  const hear =
    (name: keyof ExerciseEvents) =>
    (...[question]: unknown[]) =>
      told.push(question === undefined ? name : `${name} ${question}`);
  const events: ExerciseEvents = {
    onActivityStarted: hear('onActivityStarted'),
    onQuestionStarted: hear('onQuestionStarted'),
    onQuestionPassed: hear('onQuestionPassed'),
    onQuestionFailed: hear('onQuestionFailed'),
    onActivityReachedEnd: hear('onActivityReachedEnd'),
    onActivityCompleted: hear('onActivityCompleted'),
    onExit: vi.fn(),
  };
  const silentService = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  flushSync(() =>
    root.render(
      <ApolloProvider client={silentService}>
        <ExerciseStoreProvider opensWith={opensWith}>
          <ExerciseEventsContext.Provider value={events}>
            <VanillaExercise title="Words">{exercise}</VanillaExercise>
          </ExerciseEventsContext.Provider>
        </ExerciseStoreProvider>
      </ApolloProvider>,
    ),
  );
  return { told, events, root };
}

/** As tablets tell of it: each tap counts as the first. */
export async function doubleTap(element: Element) {
  const { x: clientX, y: clientY } = element.getBoundingClientRect();
  const tap = { bubbles: true, cancelable: true, detail: 1, pointerType: 'touch', clientX, clientY };
  for (let taps = 0; taps < 2; taps += 1) {
    for (const type of ['pointerdown', 'click']) element.dispatchEvent(new PointerEvent(type, tap));
    await new Promise(requestAnimationFrame);
  }
}
