import { G, LinearGradient, Stop } from 'react-native-svg';
import { Defs, LocalIds, Shape } from '../icons/drawing';
import { purseletEmblem, purseletWord } from './lettering/purselet';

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

/** The emblem with the word beside it: 132 × 51. */
export function PurseletLogo() {
  return (
    <>
      <G transform="translate(0 6) scale(1.7)">
        <PurseletEmblem />
      </G>
      <LocalIds>
        {(id) => (
          <>
            <Defs>
              <LinearGradient id={id('word')} x1={-60} y1={20} x2={140} y2={30} gradientUnits="userSpaceOnUse">
                <Stop offset={0.576837} stopColor="#FF4F29" />
                <Stop offset={0.854912} stopColor="#6644FE" />
                <Stop offset={0.87869} stopColor="#6644FE" />
              </LinearGradient>
            </Defs>
            <Shape d={purseletWord} fill={`url(#${id('word')})`} transform="translate(45 12)" />
          </>
        )}
      </LocalIds>
    </>
  );
}
