import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { resize, toVh } from '../../core_styles/ratioStyles';
import {
  DocumentTitle,
  MainContainer,
  MouseEventClasses,
  SubHeadingContainer,
  ToolbarLayout,
  type ToolbarProps,
} from '.';
import ResponsiveWidthContainer from './responsive_width_container';

let root: Root;
beforeEach(async () => {
  await page.viewport(1280, 768);
  root = createRoot(document.body.appendChild(document.createElement('div')));
});
afterEach(() => root.unmount());

const show = (content: ReactNode) => flushSync(() => root.render(content));
const find = (selector: string) => document.querySelector<HTMLElement>(selector) as HTMLElement;

const toolbar: ToolbarProps = { icon: () => null, title: 'Rhymes', exitTo: '/sx', className: 'activity' };
const toolbarPage = (props: Partial<ToolbarProps>, onLoad?: () => void) => (
  <ToolbarLayout toolbar={{ ...toolbar, ...props }} onLoad={onLoad}>
    <h2>Question 1</h2>
  </ToolbarLayout>
);

test('a toolbar page reports once that it is shown, and its exit calls back', async () => {
  const [onLoad, exitTo] = [vi.fn(), vi.fn()];
  show(toolbarPage({ exitTo }, onLoad));
  show(toolbarPage({ exitTo }, onLoad));
  await vi.waitFor(() => expect(onLoad).toHaveBeenCalledTimes(1));
  await page.getByRole('button', { name: 'Exit' }).click();
  expect(exitTo).toHaveBeenCalledTimes(1);
});

test.each([
  { width: 1023, covered: 'block' },
  { width: 1024, covered: 'none' },
])('a window $width wide is covered: $covered', async ({ width, covered }) => {
  await page.viewport(width, 768);
  show(toolbarPage({}));
  expect(getComputedStyle(find('.ToolbarPage-tooSmall')).display).toBe(covered);
});

test("a style block reaches a component's own elements, not those that others put inside", () => {
  show(toolbarPage({}));
  const [inside, own] = [...document.querySelectorAll('h2')].map(
    (heading) => getComputedStyle(heading).color,
  );
  expect(inside).not.toBe(own);
  expect(own).toBe('rgb(255, 255, 255)');
});

test("a container's rules for the whole page go with the last of them", () => {
  const background = () => getComputedStyle(app).backgroundColor;
  const app = document.body.appendChild(document.createElement('div'));
  app.id = 'app';
  show([<MainContainer key="1">1</MainContainer>, <MainContainer key="2">2</MainContainer>]);
  show([<MainContainer key="2">2</MainContainer>]);
  expect(background()).toBe('rgb(0, 0, 0)');
  show(null);
  expect(background()).toBe('rgba(0, 0, 0, 0)');
  app.remove();
});

test.each([
  { window: 1000, column: 700 },
  { window: 1001, column: 994 },
  { window: 1200, column: 994 },
  { window: 1201, column: 1164 },
  { window: 1400, column: 1164 },
])('in a window of $window the column has $column', async ({ window, column }) => {
  await page.viewport(window, 768);
  show(<ResponsiveWidthContainer>text</ResponsiveWidthContainer>);
  expect(document.querySelectorAll('.Responsive')).toHaveLength(1);
  expect(find('.Responsive').offsetWidth).toBe(column);
});

test('a heading stays once the page is scrolled by 100', async () => {
  show([
    <SubHeadingContainer key="heading">Collections</SubHeadingContainer>,
    <div key="long" style={{ height: 3000 }} />,
  ]);
  for (const [scroll, fixed] of [
    [99, 0],
    [100, 1],
    [0, 0],
  ] as const) {
    window.scrollTo(0, scroll);
    await vi.waitFor(() => {
      expect(document.querySelectorAll('.FixedHeading')).toHaveLength(fixed);
      expect(document.body.style.marginTop).toBe(`${fixed * 100}px`);
    });
  }
});

test('an item says what the mouse does to it', async () => {
  show(
    <MouseEventClasses className="shop" toggleClassPrefix="Item">
      <button type="button">Hat</button>
    </MouseEventClasses>,
  );
  await userEvent.hover(page.getByText('Hat'));
  expect(find('.shop').className).toBe('shop Itemhover');
  find('button').dispatchEvent(new MouseEvent('mousedown', { bubbles: true }));
  await vi.waitFor(() => expect(find('.shop').className).toBe('shop Itemactive Itemhover'));
});

test('the innermost title is in force, and the outer one returns', async () => {
  const inside = <DocumentTitle title="Leaderboard - Quorvel" />;
  const teacherArea = (content: ReactNode) => <DocumentTitle title="Quorvel">{content}</DocumentTitle>;
  show(teacherArea(inside));
  expect(document.title).toBe('Leaderboard - Quorvel');
  show(teacherArea(null));
  expect(document.title).toBe('Quorvel');
});

test.each([
  { width: 1280, height: 600, shape: 'wider than the virtual screen: its height counts' },
  { width: 1000, height: 900, shape: 'narrower: its width counts' },
])('1280 by 768 design pixels fill a window that is $shape', async ({ width, height }) => {
  await page.viewport(width, height);
  show(<div className={`stage ${resize({ width: 1280, height: 768 })}`} />);
  const stage = find('.stage').getBoundingClientRect();
  const scale = Math.min(width / 1280, height / 768);
  expect(stage.width).toBeCloseTo(1280 * scale, 0);
  expect(stage.height).toBeCloseTo(768 * scale, 0);
  expect(toVh(768)).toBe('100vh');
});
