import type { Order } from 'kad-contracts/orders';
import { type APIResponse, handleApiSuccess } from 'kad-engine';
import { PRODUCT_LIST_PAGE_PATH } from '../../../shop/catalogue/api';
import { loadProductPage } from '../../../shop/catalogue/filters/loadProductPage';
import { getOrderItemsProductIds } from '../../../shop/catalogue/items';
import { mapProductsToOrderItems } from '../../../shop/catalogue/product';
import { fetchCompletedOrders, fetchOrderById, getMinProducts } from '../api';

/** With the product record of each item; null when the order could not be loaded. */
export async function getOrderById(orderId: string): Promise<Order | null> {
  const order = (await fetchOrderById(orderId)).result?.item;
  if (!order) return null;
  const products = (await getMinProducts(getOrderItemsProductIds(order.orderItems))).result?.products;
  return mapProductsToOrderItems(order, products);
}

interface CompletedOrders {
  completedOrders: Order[];
  hasMorePages: boolean;
}

/** With `withProducts`, each item carries its product as the customer's present stores sell it. */
export async function getCompletedOrders(
  withProducts = true,
  size = 0,
  page = 0,
): Promise<APIResponse<CompletedOrders>> {
  const response = await fetchCompletedOrders(page, size);
  if (!response.ok) return response;
  const orders = response.result.orders ?? [];
  const hasMorePages = !!response.result.hasMore;
  const productIds = [...new Set(orders.flatMap(({ orderItems }) => getOrderItemsProductIds(orderItems)))];
  if (!withProducts || !productIds.length) return handleApiSuccess({ completedOrders: orders, hasMorePages });

  const catalogue = await loadProductPage({
    productIds,
    url: PRODUCT_LIST_PAGE_PATH,
    showNotRangedProducts: true,
    limit: productIds.length,
    showAllDisplayVariants: true,
  });
  if (!catalogue.ok) return catalogue;
  const products = new Map(catalogue.result.products.map((product) => [product.id, product]));
  const completedOrders = orders.map((order) => ({
    ...order,
    orderItems: order.orderItems?.map((item) => ({ ...item, productMinInfo: products.get(item.productId ?? '') })),
  }));
  return handleApiSuccess({ completedOrders, hasMorePages });
}
