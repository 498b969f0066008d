import { useRef } from 'react';

import { showError } from '@/core/feedback';
import { succeeded } from '@/core/server';
import { useOnce } from '@/core/useOnce';

import { addToCart } from '../cart';
import type { Product } from '../records';
import type { AddedToCartHandle } from './AddedToCartModal';

/** Puts products into the cart, one at a time, and says so in the screen's popup. */
export function useAdding() {
  const popup = useRef<AddedToCartHandle>(null);
  const { running, once } = useOnce<string>();
  return {
    popup,
    /** The id of the product that is on its way into the cart. */
    adding: running,
    add: (product: Product, units?: number) =>
      once(product._id, async () => {
        const reply = await addToCart(product, units);
        if (succeeded(reply)) popup.current?.openModal(product);
        else showError(reply);
      }),
  };
}
