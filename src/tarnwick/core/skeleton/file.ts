/** What the workshop writes for a skeleton: lengths in pixels with y upwards, angles in degrees anticlockwise. */
export type SkeletonFile = {
  skeleton?: { width?: number; height?: number };
  bones: BoneFile[];
  slots?: SlotFile[];
  skins?: { name: string; attachments?: Record<string, Record<string, RegionFile>> }[];
  events?: Record<string, EventValues>;
  animations?: Record<string, AnimationFile>;
};

export type BoneFile = {
  name: string;
  parent?: string;
  x?: number;
  y?: number;
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
};

export type SlotFile = {
  name: string;
  bone: string;
  attachment?: string;
  color?: string;
  blend?: string;
  /** A slot whose colour this one shares, also after a change: eyelids have the colour of the head. */
  colorOf?: string;
};

export type RegionFile = {
  path?: string;
  x?: number;
  y?: number;
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
  width: number;
  height: number;
  /** The bones that the left and the right half of the picture follow. */
  halves?: [string, string];
  /** With halves: so much of the picture's upper part stays with the slot's own bone, like a belt. */
  waist?: number;
};

export type EventValues = { int?: number; float?: number; string?: string };

/** A key of a timeline. The way to the next key is straight, a jump ("stepped") or one cubic curve for each value. */
export type KeyFile = { time?: number; curve?: 'stepped' | number[] };

export type AnimationFile = {
  bones?: Record<
    string,
    {
      rotate?: (KeyFile & { value?: number })[];
      translate?: (KeyFile & { x?: number; y?: number })[];
      scale?: (KeyFile & { x?: number; y?: number })[];
    }
  >;
  slots?: Record<
    string,
    { attachment?: { time?: number; name?: string | null }[]; rgba?: (KeyFile & { color: string })[] }
  >;
  drawOrder?: { time?: number; offsets?: { slot: string; offset: number }[] }[];
  events?: (EventValues & { time?: number; name: string })[];
};
