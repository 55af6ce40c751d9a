export function findTestBrowser(): {
  name: 'chromium' | 'firefox' | 'webkit';
  executablePath: string | undefined;
};
