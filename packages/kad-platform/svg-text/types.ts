export interface SvgTextProps {
  xml: string;
  width: number;
  height: number;
}
