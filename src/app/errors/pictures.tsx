export const ErrorArtwork = () => <svg aria-hidden="true" viewBox="0 0 800 594" />;
export const RetryIcon = () => <svg aria-hidden="true" viewBox="0 0 40 40" width={40} height={40} />;
export const MissionsIcon = () => <svg aria-hidden="true" viewBox="0 0 40 40" width={40} height={40} />;
