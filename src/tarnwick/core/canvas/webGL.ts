let hasWorked = false;

/**
 * The renderer's own test would remember a failure, too, until the page is loaded anew: graphics that are gone for a
 * moment would stay gone, however often a child tries again.
 */
export function isWebGLSupported() {
  if (hasWorked) return true;
  const context = document.createElement('canvas').getContext('webgl', { stencil: true });
  hasWorked = Boolean(context?.getContextAttributes()?.stencil);
  context?.getExtension('WEBGL_lose_context')?.loseContext();
  return hasWorked;
}
