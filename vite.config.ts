import react from '@vitejs/plugin-react';
import { defaultClientConditions, defineConfig } from 'vite';

export default defineConfig({
  plugins: [react()],
  resolve: { conditions: ['es2015', ...defaultClientConditions] }, // else rxjs comes written for browsers of 2012
  build: { outDir: 'build/client', assetsDir: 'static', emptyOutDir: true },
});
