/** What pages of every area are set in. */
export { DocumentTitle } from './DocumentTitle';
export { Toolbar, ToolbarLayout, type ToolbarProps } from './toolbar';
