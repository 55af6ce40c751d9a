export function buildForNode(entry: string, name: string): Promise<string>;
