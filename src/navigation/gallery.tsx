import { lazy, Suspense } from 'react';

import { galleryPage } from '@/core/platform/galleryPage';

const page = process.env.EXPO_PUBLIC_GALLERY === '1' ? galleryPage() : undefined;

const Gallery =
  process.env.EXPO_PUBLIC_GALLERY === '1'
    ? lazy(() => import('@/components/gallery/Gallery').then(file => ({ default: file.Gallery })))
    : () => null;

const GalleryStack = () => (
  <Suspense fallback={null}>
    <Gallery page={page ?? ''} />
  </Suspense>
);

/** Builds with the setting open the widgets' gallery instead of the app when they are asked for it. */
export const gallery = page === undefined ? undefined : { name: 'GALLERY', component: GalleryStack };
