import type { CustomerProfile, DeliveryAddress } from 'kad-contracts/customer';
import { testDeliveryWrites } from '../../api/testing';
import { addressApi } from './api';

interface Account {
  customer: CustomerProfile;
  addresses: DeliveryAddress[];
}

const names = ({ addresses }: Account) => addresses.map(({ name }) => name);

/** The second of "Home", "Work" and "Mom". */
async function work() {
  const address = (await addressApi.getUserAddresses()).result?.items?.[1];
  if (!address) throw new Error('The customer has no second address');
  return address;
}

testDeliveryWrites(addressApi, [], {
  addNewAddress: {
    args: async () => {
      const { identifier, ...place } = await work();
      return { ...place, name: 'Gym' };
    },
    held: names,
    becomes: ['Home', 'Work', 'Mom', 'Gym'],
  },
  updateSavedDeliveryAddress: {
    args: async () => ({ ...(await work()), name: 'Studio', addressInstruction: 'Ring twice' }),
    held: ({ addresses }: Account) => addresses.map(({ name, addressInstruction }) => [name, addressInstruction])[1],
    becomes: ['Studio', 'Ring twice'],
  },
  postSavedAddress: {
    args: async () => ({ ...(await work()), addressInstruction: 'Ring twice' }),
    held: ({ addresses }: Account) => addresses[1]?.addressInstruction,
    becomes: 'Ring twice',
  },
  deleteAddress: { args: work, held: names, becomes: ['Home', 'Mom'] },
  setUserDeliveryAddress: {
    args: work,
    held: ({ customer }: Account) => customer.lastUsedAddress?.name,
    becomes: 'Work',
  },
});
