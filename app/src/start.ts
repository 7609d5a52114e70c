import './root';
