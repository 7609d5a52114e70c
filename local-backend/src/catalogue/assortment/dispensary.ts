/*
 * Parses the medicines sold on a script into a list when the module loads, all from a single
 * section whose heading marks, counter and nobackup, are written once for the ten rows.
 */
import { readTable } from './table';

/**
 * Claimable is set row by row, because Cetirizine and the test strips go without it. Extras are
 * parted by commas, as in "claimable, gone" on Simvastatin.
 */
export const dispensary = readTable(`
# Health & Baby / Dispensary | counter, nobackup
> Dispensed on a script. Use it as your doctor or pharmacist has told you.
701 | Clear Day | Amoxicillin 500 mg 15 Capsules | 8999 | flatbox pill red | claimable
702 | Clear Day | Cetirizine 10 mg 10 Tablets | 3499 | flatbox blossom sky
703 | Clear Day | Metformin 500 mg 60 Tablets | 7499 | pills pill navy | claimable
704 | Clear Day | Amlodipine 5 mg 30 Tablets | 6499 | flatbox red-heart purple | claimable
705 | Clear Day | Simvastatin 20 mg 30 Tablets | 5999 | flatbox pill green | claimable, gone
706 | Clear Day | Insulin Pens 5 Pack | 64999 | box syringe blue | claimable
707 | Clear Day | Glucose Test Strips 50 Pack | 21999 | box drop-of-blood teal | hyper
708 | Clear Day | Salbutamol Inhaler | 11999 | box lungs sky | claimable
709 | Clear Day | Enalapril 10 mg 30 Tablets | 5499 | pills red-heart orange | claimable
710 | Clear Day | Levothyroxine 50 mcg 30 Tablets | 6999 | pills butterfly pink | claimable
`);
