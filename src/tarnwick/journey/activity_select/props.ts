export type LearningMode = {
  /** "LEARN", "PRACTICE" or "TEST". */
  kind: string;
  label: string;
};

/** One activity as the page sends it; the scene never writes into it. */
export type JourneyActivityTile = {
  /** Unique within the mission. */
  id: string;
  title: string;
  /** The code of an activity kind, such as "fc". */
  kind: string;
  complete: boolean;
  /** A whole percentage; missing before the first attempt. */
  bestScore?: number | null;
  inProgress: boolean;
  locked: boolean;
  assessment: boolean;
  learningMode?: LearningMode | null;
};

export type ActivitySelectProps = {
  mission: {
    title: string;
    /** A chest type, or "BLANK" for a mission that earns none. */
    chest: string;
  };
  activities: readonly JourneyActivityTile[];
  /** Where the student comes from: "mission", "activityAbort", "activityComplete" or "pageRefresh". */
  referrer?: string | null;
  /** The activity that the student opened last, here or elsewhere: once all are done, the strip begins where it lies. */
  lastActivityId?: string;
};
