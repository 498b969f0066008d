import { useState } from 'react';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';

import { useGallery } from '../hooks/useGallery';
import { AddPhotosSheet } from '../parts/gallery/AddPhotosSheet';
import { ManagePhotos } from '../parts/gallery/ManagePhotos';

/** The member chooses the pictures of their self image. */
export function ManageImages() {
  const gallery = useGallery('self_image');
  const [isAdding, setIsAdding] = useState(false);
  return (
    <ManagePhotos
      gallery={gallery}
      columns={3}
      emptyLabel="Images not Found"
      question={[
        'Confirmation',
        'Are you sure you want to delete this image?',
        { yes: 'AGREE', no: 'CANCEL' },
      ]}
      head={<NewGradientButton title="Add Photos" marginTop={0} onPress={() => setIsAdding(true)} />}
    >
      <AddPhotosSheet
        isVisible={isAdding}
        isSaving={gallery.running === 'add'}
        onClose={() => setIsAdding(false)}
        onSave={gallery.add}
      />
    </ManagePhotos>
  );
}
