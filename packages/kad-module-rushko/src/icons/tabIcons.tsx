import { Drawing, Line, lines } from 'kad-ui-library/artwork';

interface TabIconProps {
  color?: string;
}

const INK = '#212B36';

const TabIcon = ({ color = INK, drawing }: TabIconProps & { drawing: string }) => (
  <Drawing viewBox="0 0 24 24" width={20} height={20}>
    <Line d={drawing} stroke={color} />
  </Drawing>
);

export const HomeIcon = ({ color }: TabIconProps) => <TabIcon color={color} drawing={lines.house} />;
export const DiscoverIcon = ({ color }: TabIconProps) => <TabIcon color={color} drawing={lines.magnifier} />;
export const BasketIcon = ({ color }: TabIconProps) => <TabIcon color={color} drawing={lines.basket} />;

export const MyShopIcon = ({ color = INK }: TabIconProps) => (
  <Drawing viewBox="0 0 24 24" width={20} height={20}>
    <Line d={BAG} stroke={color} />
    <Line d={lines.heart} stroke={color} strokeWidth={4} transform="translate(6.6 9) scale(.45)" />
  </Drawing>
);

const BAG = 'M5 8h14l1.2 11.8a2 2 0 0 1-2 2.2H5.8a2 2 0 0 1-2-2.2zM8 8V6a4 4 0 0 1 8 0v2';
