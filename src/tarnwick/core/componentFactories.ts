import type { Context } from './context';
import type { ComponentRequest, ComponentType, CreationRecord, ParamsOf, StartOf } from './declare';

/** Makes a creation record whose `init` value is the argument. */
const fromInit =
  <T extends ComponentType>(type: T) =>
  (init: StartOf<T>) =>
    ({ type, init }) as CreationRecord<T>;
/** Makes a creation record whose params are the argument. */
const fromParams =
  <T extends ComponentType>(type: T) =>
  (params: ParamsOf<T>) =>
    ({ type, params }) as CreationRecord<T>;
const bare =
  <T extends ComponentType>(type: T) =>
  () =>
    type;

export const createCamera = fromInit('camera');
export const createClick = bare('click');
export const createDrag = bare('drag');
export const createDisplay = bare('display');
export const createParticleComponent = bare('particle');
export const createDebugGuideComponent = bare('debugGuide');
export const createMousePress = bare('mousePress');
export const createCustomCursor = fromInit('customCursor');
export const createTexture = fromInit('texture');
export const createSpine = fromInit('spine');
export const createSvgComponent = fromInit('svg');
export const createAnimation = fromInit('animation');
export const createLayer = (layer?: number) => fromParams('layer')({ layer });
export const createPosition = fromParams('position');
export const createRotation = fromParams('rotation');
export const createAlpha = (alpha?: number) => fromParams('alpha')({ alpha });
export const createVisible = (visible?: boolean) => fromParams('visible')({ visible });
export const createTint = (tempColour?: string | null) =>
  ({ type: 'tint', params: { tempColour } }) as CreationRecord<'tint'>;
export const createTextComponent = fromInit('text');
export const createBitmapTextComponent = fromInit('bitmapText');
export const createHTMLTextComponent = fromInit('htmlText');
export const createInputTextComponent = (style?: object) =>
  fromInit('inputText')({ style } as StartOf<'inputText'>);
export const createTween = () => ({ type: 'tween' }) as const;
export const createMovement = fromParams('movement');
export const createHitTest = fromInit('hitTest');
export const createChild = (parent: string) => fromParams('child')({ parent });
export const createMaskableBySprite = (maskID: string) =>
  ({ type: 'maskableBySprite', params: { maskID } }) as CreationRecord<'maskableBySprite'>;
export const createMaskableByRect = fromInit('maskableByRect');
export const createVocalSound = bare('vocalSound');
export const createSoundEffect = bare('soundEffect');
export const createDispatch = bare('dispatch');
export const createRender = bare('render');
export const createPointerInput = bare('pointerInput');
export const createRenderFilter = bare('renderFilter');
export const createPopupManager = bare('popupManager');
export const createLoader = bare('loader');
export const createAssets = bare('assets');

export type ScaleRequest = {
  scale?: number | undefined;
  scaleX?: number | undefined;
  scaleY?: number | undefined;
};
/** An axis of its own wins over `scale`, which counts for both. */
export const createScale = ({ scale = 1, scaleX = scale, scaleY = scale }: ScaleRequest = {}) =>
  fromParams('scale')({ x: scaleX, y: scaleY });

export type CoreRequest = ScaleRequest & {
  layer?: number | undefined;
  x?: number | undefined;
  y?: number | undefined;
  alpha?: number | undefined;
  visible?: boolean | undefined;
  /** "#" and six digits, or a colour's name. */
  tint?: string | null | undefined;
};

/** What every drawn entity has. */
export const getCoreComponents = (request: CoreRequest): ComponentRequest[] => [
  createDisplay(),
  createLayer(request.layer),
  createPosition({ x: request.x, y: request.y }),
  createScale(request),
  createAlpha(request.alpha),
  createVisible(request.visible),
  createTint(request.tint),
];

/** A camera for a registry without a canvas. */
export const createDummyCamera = ({ engine }: Pick<Context, 'engine'>) =>
  engine.addAndGetSingleton(createCamera({ preset: '1280x768' }));

export type EntityRequest = CoreRequest & { id?: string | undefined };

/** Builders of drawn entities: each gives the id of the new entity. */
export function createCoreFactory({ engine }: Pick<Context, 'engine'>) {
  const create = (request: EntityRequest, ...own: ComponentRequest[]) =>
    engine.entityApi.create({ id: request.id, components: [...getCoreComponents(request), ...own] });

  const textBuilder =
    <T extends 'text' | 'bitmapText' | 'htmlText'>(type: T) =>
    (request: EntityRequest & StartOf<T>) => {
      const { text, style, isAllowedToBeHiddenByPopups } = request as TextMembers;
      const tint = request.tint ?? style?.textColour ?? null;
      const init = { text, style, isAllowedToBeHiddenByPopups };
      return create({ ...request, tint }, fromInit(type)(init as StartOf<T>) as ComponentRequest);
    };

  return {
    /** Draws nothing itself: other entities attach to it as children. */
    createContainer: (request: EntityRequest) => create(request),
    createSprite: (request: EntityRequest & { texture: StartOf<'texture'> }) =>
      create(request, createTexture(request.texture)),
    createSpineAnim: (request: EntityRequest & { assetKey: StartOf<'spine'> }) =>
      create(request, createSpine(request.assetKey)),
    /** Shows the first frame until the animation starts. */
    createSpriteAnim: (request: EntityRequest & { frames: readonly string[] }) =>
      create(
        request,
        createAnimation(request.frames as StartOf<'animation'>),
        createTexture(request.frames[0] as StartOf<'texture'>),
      ),
    createText: textBuilder('text'),
    createBitmapText: textBuilder('bitmapText'),
    createHTMLText: textBuilder('htmlText'),
    createSvg: (request: EntityRequest & { svgKey: string }) =>
      create(request, createSvgComponent(request.svgKey)),
    createParticle: (request: EntityRequest) => create(request, createParticleComponent()),
  };
}

type TextMembers = {
  text?: string;
  style?: { textColour?: string };
  isAllowedToBeHiddenByPopups?: boolean;
};
