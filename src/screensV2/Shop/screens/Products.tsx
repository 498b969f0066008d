import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedList } from '@/core/lists/usePagedList';
import type { ScreenProps } from '@/core/screenParams';
import { call } from '@/core/server';

import { products } from '../api';
import { AddedToCartModal } from '../parts/AddedToCartModal';
import { ProductView } from '../parts/ProductView';
import { useAdding } from '../parts/useAdding';

/** The member looks through the products of one category, and puts some into the cart. */
export function Products({ route }: ScreenProps<'shopProductList'>) {
  const { categoryId, title } = route.params;
  const { popup, adding, add } = useAdding();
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
        list={list}
        extraData={adding}
        contentContainerStyle={{ paddingBottom: 60 }}
        renderRow={product => <ProductView product={product} isAdding={adding === product._id} onAdd={add} />}
      />
      <AddedToCartModal ref={popup} />
    </RootView>
  );
}
