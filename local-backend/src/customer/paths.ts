export const CUSTOMER = '/customer/customers/:customerId';
