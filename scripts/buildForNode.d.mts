import type { Plugin } from 'vite';

export function buildForNode(entry: string, name: string, plugins?: Plugin[]): Promise<string>;
