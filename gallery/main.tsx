import { createRoot } from 'react-dom/client';
import { Gallery } from './Gallery';

const element = document.getElementById('gallery');
if (element) createRoot(element).render(<Gallery />);
