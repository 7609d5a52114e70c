import { LinearGradient, Stop } from 'react-native-svg';
import { Defs, LocalIds, Shape } from '../icons/drawing';
import { purseletEmblem } from './lettering/purselet';

/** The emblem of the wallet credit, from orange at the upper right to violet at the lower left: 24 × 22.8. */
export function PurseletEmblem() {
  return (
    <LocalIds>
      {(id) => (
        <>
          <Defs>
            <LinearGradient
              id={id('emblem')}
              x1={15.5313}
              y1={4.82701}
              x2={2.80939}
              y2={21.325}
              gradientUnits="userSpaceOnUse"
            >
              <Stop offset={0.111175} stopColor="#FF4F29" />
              <Stop offset={0.768413} stopColor="#6644FE" />
            </LinearGradient>
          </Defs>
          <Shape d={purseletEmblem} fill={`url(#${id('emblem')})`} />
        </>
      )}
    </LocalIds>
  );
}
