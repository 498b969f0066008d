import { useRef } from 'react';

import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedList } from '@/core/lists/usePagedList';
import type { ScreenProps } from '@/core/navigation/screenParams';
import { call } from '@/core/server';

import { products } from '../api';
import { type AddedToCartHandle, AddedToCartModal } from '../parts/AddedToCartModal';
import { ProductView } from '../parts/ProductView';

/** The member looks through the products of one category, and puts some into the cart. */
export function Products({ route }: ScreenProps<'shopProductList'>) {
  const { categoryId, title } = route.params;
  const popup = useRef<AddedToCartHandle>(null);
  const list = usePagedList({
    of: categoryId,
    load: page => call(products, { categoryId, page }),
    rows: reply => reply.product,
    pages: reply => reply.total_pages,
  });
  return (
    <RootView>
      <Header text={title} />
      <PagedList
        shape="card"
        isGrid
        list={list}
        contentContainerStyle={{ paddingBottom: 60 }}
        renderRow={product => <ProductView product={product} popup={popup} />}
      />
      <AddedToCartModal ref={popup} />
    </RootView>
  );
}
