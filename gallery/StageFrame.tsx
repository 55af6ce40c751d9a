import { useLayoutEffect, useRef, useState } from 'react';

type Props = {
  /** What the stage shows, as its address says it. */
  query: Record<string, string>;
  width: number;
  height: number;
  onLoad?: (page: Window | null) => void;
};

/** A stage of its own in the page, made smaller where it does not fit. */
export function StageFrame({ query, width, height, onLoad }: Props) {
  const room = useRef<HTMLDivElement>(null);
  const [available, setAvailable] = useState(width);
  useLayoutEffect(() => {
    if (!room.current) return;
    const observer = new ResizeObserver(([entry]) => entry && setAvailable(entry.contentRect.width));
    observer.observe(room.current);
    return () => observer.disconnect();
  }, []);
  const scale = Math.min(1, available / width);
  const search = new URLSearchParams({ ...query, width: String(width), height: String(height) });
  return (
    <div ref={room} style={{ height: height * scale }}>
      <iframe
        title="Stage"
        src={`/gallery/stage.html?${search}`}
        style={{ width, height, transform: `scale(${scale})` }}
        onLoad={(event) => onLoad?.(event.currentTarget.contentWindow)}
      />
    </div>
  );
}
