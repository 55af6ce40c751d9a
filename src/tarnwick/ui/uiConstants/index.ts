export * from './backButton';
export * from './buttons';
export * from './icons';
export * from './pieces';
export * from './tags';
