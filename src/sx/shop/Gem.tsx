import { collections } from '#art';

export const Gem = ({ className }: { className: string }) => (
  <img className={className} src={collections.images.gem} alt="gems" draggable={false} />
);
