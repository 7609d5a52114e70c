import { type APIResponse, unbuilt } from 'kad-engine';

/** A shopping list. The capitalised keys are the service's. */
export interface MyList {
  id: string;
  Name?: string;
  Products?: { productId: string; userId: string }[];
}

export async function getMyListByUserId(_userId: string): Promise<APIResponse<{ success: boolean; lists?: MyList[] }>> {
  return unbuilt('the shopping lists of a customer');
}

export async function addProductsToMyList(
  _listId: string,
  _userId: string,
  _productIds: string[],
): Promise<APIResponse> {
  return unbuilt('adding products to a shopping list');
}
