export { create, type Engine } from './registry';
