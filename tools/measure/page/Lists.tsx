import { StoreProvider } from 'easy-peasy';
import { BannerCard, Button, ProductCard, QuantitySetter, theme } from 'kad-ui-library';
import { Profiler, type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { changeQuantity, productIds, store, useLine } from './cart';

/** Two hundred product cards, or with `/?rows` two hundred plain rows. All are drawn, also those out of sight. */
export function Lists() {
  const Row = location.search === '?rows' ? PlainRow : Card;
  return (
    <StoreProvider store={store}>
      <ScrollView>
        <Button title="Change one" onPress={() => changeQuantity('product-7', 1)} />
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 16 }}>
          {productIds.map((id) => (
            <Row key={id} id={id} />
          ))}
        </View>
      </ScrollView>
    </StoreProvider>
  );
}

/** Leaves a mark in the browser's timeline each time its content is drawn. */
function Counted({ id, children }: { id: string; children: ReactNode }) {
  return (
    <Profiler id={id} onRender={() => performance.mark('drawn', { detail: id })}>
      {children}
    </Profiler>
  );
}

function Card({ id }: { id: string }) {
  const { quantity = 0 } = useLine(id) ?? {};
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Counted id={id}>
      <ProductCard
        productDetails={{
          id,
          name: 'Full Cream Fresh Milk 2 L',
          imageUrl: '/catalogue/files/glass-of-milk',
          price: { currencySymbol: 'R', standardPrice: 36.99 },
        }}
        bottomLeftPillData={{ title: '60 min', leftIcon: 'rushko', foregroundColor: theme.colors.brindleTeal }}
        showOverlay={isOpen}
        onPressOverlay={() => setIsOpen(false)}
        TopRightComponent={
          <QuantitySetter
            quantity={quantity}
            isActive={isOpen}
            setActive={() => setIsOpen(true)}
            onIncreasePress={() => changeQuantity(id, 1)}
            onDecreasePress={() => changeQuantity(id, -1)}
          />
        }
      />
    </Counted>
  );
}

function PlainRow({ id }: { id: string }) {
  const line = useLine(id);
  return (
    <Counted id={id}>
      <BannerCard primaryText={id} rightLabel={String(line?.quantity)} />
    </Counted>
  );
}
